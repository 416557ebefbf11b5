using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtVioletBag()
    {
        var opened = cloakroom.Part(CloakroomRoom.BagOpen).Hidden();
        var bag = ZoomShot(24, cloakroom.Area("violet bag", 750, 566, 190, 146), VioletBag.Ground);
        bag.Greets(Remark(21));
        var stumps = bag.Group("stumps");
        var open = StepsOn(30, stumps);
        var stethoscope = bag.Collectable(Stethoscope, VioletBag.Stethoscope).Hidden();
        var lid = bag.Part(VioletBag.Lid);
        var mounted = new[] { bag.Part(VioletBag.KnobForDown).Says(Remark(1)).Hidden(),
            bag.Part(VioletBag.KnobForUp).Says(Remark(1)).Hidden() };
        script.BG3PinSolvingClue = bag.Area("in which order", 280, 440, 700, 200).Says(Remark(1));
        var places = new[] { stumps.Spot("stump for down", 330, 640, 250, 200), stumps.Spot("stump for up", 680, 640, 250, 200) };
        Action[] found = [script.BG3PinSolvingForGetBag1, script.BG3PinSolvingForGetBag2];
        for (var i = 0; i < 2; i++)
        {
            var knob = mounted[i];
            open.Drop(Knob, places[i]).Says(Remark(20)).Sounds(InterfaceSounds.BrassLatch).Plays(0.4f, clip => clip.Appear(knob))
                .Hides(places[i]).Started.Calls(found[i]).Calls(script.BG3PinSolvingForGetBagAllDonetocanSolving);
        }
        open.Automatic().Sounds(HouseSounds.DrawerOpen).Plays(0.6f, clip => clip.Vanish(lid)).Shows(opened).ThenNext();
        open.Automatic().Shows(stethoscope);

        var pressing = bag.Group("pressing the knobs").Hidden();
        knobs = Riddle(4, pressing, new ClaspBoard()).Tips(2, 2);
        knobs.Manager.CanShowSolvingCanvas = true;
        knobs.Opened.Says("Pell_L11_Rule_Clasp");
        knobs.Solved.Calls(script.BG3PinSolvingHasCompleted);
        script.BG3SolvingManager = pressing;
    }
}

/// <summary>On its clasp five umbrellas without handles, and two empty holes.</summary>
internal sealed class VioletBag() : CloseUp(MuseumLight.Cloakroom)
{
    internal static readonly SKPoint[] Stumps = [new(470, 720), new(790, 720)];

    private static readonly VioletBag View = new();
    public static Painting Ground { get; } = View.Background("violet-bag");
    public static Painting Stethoscope { get; } = View.Part("bag-stethoscope");
    public static Painting Lid { get; } = View.Part("bag-lid");
    public static Painting KnobForDown { get; } = View.Part("knob-for-down");
    public static Painting KnobForUp { get; } = View.Part("knob-for-up");

    protected override void Arrange(Scenery s)
    {
        var leather = Material.Leather.Of(new(134, 84, 176));
        s.OnBack(p =>
        {
            p.Shape(Whole, leather);
            p.Fill(new SKRect(80, 60, 1180, 420), new(46, 26, 56), 20);
            p.Hollow(new SKRect(80, 60, 1180, 420), 50, 20);
            p.Form(new SKRect(-20, 400, 1280, 900), leather.Lit(0.04f), 14);
            Clasp(p);
        });
        s.Apart("bag-stethoscope", p =>
        {
            using var inside = Paths.Box(new SKRect(0, 0, 1260, 404));
            using (p.Inside(inside))
                p.Put(new Prop(MuseumThings.Stethoscope) { Turn = -30 }, 630, 520, 440, Footing.Free);
        });
        s.Apart("bag-lid", p =>
        {
            p.Form(new SKRect(-20, -20, 1280, 404), leather.Lit(0.1f), 24);
            p.Form(new SKRect(-20, 330, 1280, 404), Material.Brass, 12);
        });
        foreach (var (i, name) in new[] { "down", "up" }.Index())
            s.Apart($"knob-for-{name}", p => MuseumThings.KnobFromTheFront(p, Stumps[i].X, Stumps[i].Y, 72));
    }

    /// <summary>Who has lost their handles can only be told apart by the stand.</summary>
    internal static void Clasp(Painter p)
    {
        p.Plate(new SKRect(280, 440, 980, 840), Material.Brass, 34, 10);
        for (var i = 0; i < 5; i++)
            using (p.At(430 + i * 100, 530, 0, 0.62f))
                p.Engrave(Paths.Parse("M0 84C-7 60 -18 10 -17 -50C-10 -60 10 -60 17 -50C18 10 7 60 0 84Z"), 0, 0,
                    1, new(104, 66, 40), 0, 3);
        for (var i = 0; i < 2; i++)
        {
            using (var hole = Paths.Circle(Stumps[i].X, Stumps[i].Y, 30))        // something was screwed into it
            {
                p.Line(hole, new SKColor(104, 66, 40), 10);
                p.Fill(hole, new(34, 22, 26));
                p.Hollow(hole, 16);
            }
            for (var turn = -1; turn <= 1; turn++)
                p.Line(Paths.Parse($"M{Stumps[i].X - 24} {Stumps[i].Y + turn * 13 + 4}"
                    + $"Q{Stumps[i].X} {Stumps[i].Y + turn * 13 - 6} {Stumps[i].X + 24} {Stumps[i].Y + turn * 13 + 4}"),
                    new SKColor(176, 130, 84).Fade(0.5f), 3);
            using (p.At(Stumps[i].X + (i == 0 ? -110 : 110), Stumps[i].Y, i == 0 ? 180 : 0))
                p.Fill(Paths.Parse("M0 -38L30 4L11 4L11 38L-11 38L-11 4L-30 4Z"), new(104, 66, 40));
        }
    }
}
