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
