using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtSwitchBox(Place behind)
    {
        var box = ZoomShot(6, behind.Area("switch box", 1500, 400, 122, 170), SwitchBox.Ground);
        var mend = StepsIn(12, box, inOrder: true);
        var rattle = StepsIn(10, box);
        var fuse = box.Part(SwitchBox.FuseInItsClip).Hidden();
        var (rest, lit) = (box.Part(SwitchBox.DialsAtRest), box.Part(SwitchBox.SixLampsLit).Hidden());
        var dead = box.Area("dials without current", 70, 340, 1120, 460).Says("Pell_L11_NoCurrent");
        var dials = box.Area("three dials", 70, 340, 1120, 460).Hidden();
        var flap = box.Part(SwitchBox.Flap);
        mend.Click(flap).Sounds(HouseSounds.DoorOpen).Plays(0.6f, clip => clip.Vanish(flap));
        mend.Drop(Fuse, SKRectI.Create(460, 130, 340, 190)).Says(Remark(12)).Sounds(HouseSounds.Sparks)
            .Plays(0.5f, clip => clip.Appear(fuse)).Hides(dead).Shows(dials);
        rattle.Automatic().Sounds(MuseumSounds.Shutter)
            .Plays(1, clip => clip.Fade(lit, 0.5f, until: 0.2f).Fade(lit, 1, 0.2f, 0.7f)).Hides(box, shutter)
            .Shows(toCloakroom, risingShutter).ThenCloses(1.2f).TellsOf(workshop, "Pell_L11_ShutterUp");
        lamps = Puzzle(1, dials, SwitchBox.Ground, new LampsBoard()).Tips("Pell_L11_Hint_Lamps", "Pell_L11_Hint_Lamps_2");
        lamps.Says(lamps.Manager.OnPuzzleOpened, "Pell_L11_Rule_Lamps");
        lamps.Solved.Calls(script.BG1Puzzle1HasCompleted);
        script.BG1PuzzleOneHasCompleted.Hides(dials, rest).Shows(lit);
    }
}

/// <summary>One clip is empty. Below it wait three dials.</summary>
internal sealed class SwitchBox() : CloseUp(MuseumLight.Yard)
{
    private static readonly SwitchBox View = new();
    public static Painting Ground { get; } = View.Background("switch-box");
    public static Painting FuseInItsClip { get; } = View.Part("fuse-in-its-clip");
    public static Painting DialsAtRest { get; } = View.Part("dials-at-rest");
    public static Painting SixLampsLit { get; } = View.Part("six-lamps-lit");
    public static Painting Flap { get; } = View.Part("switch-flap");

    protected override void Arrange(Scenery s)
    {
        var steel = Material.Steel.Of(new(134, 144, 170));
        s.OnBack(p =>
        {
            p.Shape(Whole, steel);
            p.Fill(new SKRect(60, 50, 1200, 810), new(48, 52, 76), 24);
            p.Hollow(new SKRect(60, 50, 1200, 810), 70, 24);
            for (var i = 0; i < 3; i++)
                Clip(p, 250 + i * 380, hasFuse: i != 1);
            for (var i = 0; i < 6; i++)
                p.Ball(180 + i * 180, 760, 22, new(new(96, 74, 84), Grain.None, Gloss: 0.5f));
        });
        s.Apart("fuse-in-its-clip", p => PutFuse(p, 630));
        s.Apart("dials-at-rest", p => Dials(p, isSolved: false));
        s.Apart("six-lamps-lit", p =>
        {
            Dials(p, isSolved: true);
            for (var i = 0; i < 6; i++)
            {
                var colour = LampsBoard.Signs[i].Colour;
                p.Ball(180 + i * 180, 760, 22, new(colour.Lit(0.35f), Grain.None));
                p.Shining(Paths.Circle(180 + i * 180, 760, 23));
                var x = 180 + i * 180;
                p.Later(q => q.Glow(x, 760, 90, colour, 0.8f));
            }
        });
        s.Apart("switch-flap", p =>
        {
            p.Plate(new SKRect(40, 30, 1220, 830), steel.Lit(0.12f), 30, 14);
            p.Panel(new SKRect(120, 110, 1140, 750), steel.Lit(0.2f), 20);
            p.Engrave("game-icons:power-lightning", 630, 430, 400, new(236, 190, 84), 0, 4);
            p.Form(new SKRect(1090, 380, 1170, 480), Material.Brass, 20);
        });
    }

    private static void PutFuse(Painter p, float x) =>
        p.Put(MuseumThings.Fuse, x, 252, MuseumThings.Fuse.High(11.6f), Footing.Lying);

    private static void Dials(Painter p, bool isSolved)
    {
        for (var i = 0; i < 3; i++)
            using (p.At(250 + i * 380, 540, 0, 0.86f))
                LampsBoard.Dial(p, i, isSolved);
    }

    private static void Clip(Painter p, float x, bool hasFuse)
    {
        p.Plate(Paths.Rect(x - 150, 140, 300, 160), Material.Parchment.Of(new(226, 220, 208)), 14, 5);
        foreach (var side in new[] { -1, 1 })
            p.Form(Paths.Rect(x + side * 86 - 16, 176, 32, 88), Material.Copper, 8);
        if (!hasFuse)
        {
            p.Fill(Paths.Rect(x - 46, 172, 92, 96), new(70, 78, 104), 4);       // what it is for: a shutter, half up
            for (var slat = 0; slat < 4; slat++)
                p.Fill(Paths.Rect(x - 39, 179 + slat * 14, 78, 10), new(196, 206, 226), 2);
        }
        else
            PutFuse(p, x);
    }
}
