using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level22;

// The hose yard: water that is measured, a heap to be searched, and a back door that makes a ring of the rooms.
public sealed partial class Level22Scene
{
    private void HoseYard()
    {
        WayAt(yard, "back to the loading bay", bay, YardRoom.BayDoor);
        WayAt(yard, "to the dock", dock, YardRoom.Steps).Clicked.Calls(script.FoundBoat);
        yard.Collectable(Mallet, YardRoom.Mallet);
        yard.Collectable(WinchHandle, YardRoom.WinchHandle);
        AtStandpipe();
        OnTheSlate();
        AtHoseCabinet();
        InTheHose();
        SearchTheHeap();
        BackDoor();
        Air(yard, AirSounds.Sea, 0.3f);
    }

    /// <summary>A way through something that is painted there.</summary>
    private static Thing WayAt(Background from, string name, Background to, SKRectI door) => from.Way(name, to, door.Left, door.Top, door.Width, door.Height);

    private void HoseYardItems()
    {
        Item(WinchHandle, YardFinds.WinchHandle, turn: 24);
        Item(Mallet, YardFinds.Mallet, turn: 34);
        Item(PumpHandle, YardFinds.PumpHandle, turn: 40);
        Item(CoiledHose, YardFinds.CoiledHose);
        Item(FuelHose, YardFinds.FuelHose);
        Item(Slate, YardFinds.Slate);
    }
}
