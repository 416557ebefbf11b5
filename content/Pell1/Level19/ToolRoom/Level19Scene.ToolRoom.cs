using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level19;

// The tool room: a tidy crate without its gorilla, and three tags that know a number.
public sealed partial class Level19Scene
{
    private void ToolRoom()
    {
        tools.Way("to the store", store, GoodsRoom.StoreDoor.Left, GoodsRoom.StoreDoor.Top, GoodsRoom.StoreDoor.Width, GoodsRoom.StoreDoor.Height);
        Air(tools, HospitalSounds.Hum);
        SomebodyPasses();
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
        UnderTheTools();
    }

    /// <summary>A workbench without work, and parcels that wait for their paw.</summary>
    private void UnderTheTools()
    {
        foreach (var (thing, x, y, width, height) in new[] { ("left drawer", 171, 606, 156, 46), ("right drawer", 337, 606, 154, 46), ("red toolbox", 293, 652, 134, 68) })
            tools.Area(thing, x, y, width, height).Says("Pell_L19_EmptyDrawers");
        foreach (var (thing, x, y, width, height) in new[] { ("football", 472, 675, 44, 38), ("boot", 530, 627, 72, 90) })
            tools.Area(thing, x, y, width, height).Says("Pell_L19_Football");
        foreach (var (thing, x, y, width, height) in new[] { ("stacked parcels", 0, 797, 106, 272), ("small parcel", 108, 936, 128, 114) })
            tools.Area(thing, x, y, width, height).Says("Pell_L19_Parcels");
        Words(tools, ("Radio", 277, 511, 86, 66));
    }

    /// <summary>When she has just come out of the lift, something jingles, and a tail goes by in the next room.</summary>
    private void SomebodyPasses()
    {
        const float from = 1.4f, until = 3.8f;
        var passes = tools.Group("somebody passes").Hidden();
        var clip = passes.Object.Add<Animator>();
        clip.Entry = "passes";
        var walk = clip.Clip("passes", until + 0.2f).At(from, Sound(HospitalSounds.Jingle).Play);
        Thing[] steps = [.. GoodsRoom.Matron.Select(step => passes.Shutter(step, SKRectI.Create(1584, step.Area.Top, 134, step.Area.Height)).Hidden())];
        foreach (var step in steps)
            walk.Shift(step, -150, 0, 0, 0).Shift(step, 140, 0, from, until, Ease.Linear);
        walk.Walk(steps, from, until);
        script.catPasses = passes;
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
