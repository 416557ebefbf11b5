using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level19;

// The tool room: a tidy crate without its gorilla, and three tags that know a number.
public sealed partial class Level19Scene
{
    private void ToolRoom()
    {
        tools.Way("to the store", store, GoodsRoom.StoreDoor.Left, GoodsRoom.StoreDoor.Top, GoodsRoom.StoreDoor.Width, GoodsRoom.StoreDoor.Height);
        Air(tools, HospitalSounds.Hum);
        AtCrate();
        AtToolWall();
        AtHatch();
        AtDrain();
        AtLocker();
        AtDogBasket();
        AtPoster();
        AtTrunk();
        AtOilShelf();
    }
}
