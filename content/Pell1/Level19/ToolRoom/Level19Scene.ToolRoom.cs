using BrindleCove.Content.Kit;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level19;

// The tool room: a tidy crate without its gorilla, and three tags that know a number.
public sealed partial class Level19Scene
{
    private void ToolRoom()
    {
        tools.Way("to the store", store, GoodsRoom.StoreDoor.Left, GoodsRoom.StoreDoor.Top, GoodsRoom.StoreDoor.Width, GoodsRoom.StoreDoor.Height);
        Air(tools, HospitalSounds.Hum);
        Blinks(tools.Part(GoodsRoom.TubeOff, 286, 120));
        Dust(tools, 600, 560, 700, 460);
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
    /// <summary>The tube is old, and now and then it thinks of something else.</summary>
    private static void Blinks(Thing dark)
    {
        var tube = dark.Object.Add<Animator>();
        tube.Entry = "blinks";
        var clip = tube.Clip("blinks", 11).Looping();
        foreach (var (time, opacity) in new[] { (0f, 0f), (4, 0.8f), (4.07f, 0), (4.2f, 1), (4.34f, 0), (9, 0.6f), (9.05f, 0) })
            clip.Fade(dark.Object, opacity, time, time);
    }
}
