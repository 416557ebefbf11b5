using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtLensCase(Place beams, Thing cage)
    {
        var (exchanged, caseGlass) = (hall.Part(ClockHallRoom.JarBottomInTheCase).Hidden(),
            hall.Part(ClockHallRoom.GlassOfTheCase));
        var slip = hall.Part(ClockHallRoom.SlipOnThePlate).Says("Pell_L11_Slip");
        cage.Object.MoveToFront();
        var glass = ZoomShot(31, hall.Area("lens case", 880, 436, 190, 210), LensCase.Ground);
        var swap = StepsIn(34, glass, inOrder: true);
        var (lens, jar) = (glass.Part(LensCase.Lens), glass.Part(LensCase.JarBottom).Hidden());
        lens.Says(Remark(28));
        var pane = glass.Part(LensCase.Pane);
        var dial = ZoomShot(32, glass.Area("swallow", 480, 540, 300, 300), LensCase.Ground);
        swap.Automatic().Sounds(HouseSounds.GlassClink).Plays(0.7f, clip => clip.Vanish(pane)).Hides(dial, caseGlass);
        var borrow = swap.Drop(JarBottom, SKRectI.Create(330, 160, 600, 520)).Says(Remark(28)).Sounds(HouseSounds.GlassClink)
            .Plays(1.8f, clip => clip.Vanish(lens, until: 0.4f).Appear(jar, 0.3f, 0.7f)
                .Shift(jar, 0, -26, 1, 1.5f, Ease.InQuad)
                .At(1.4f, Sound(HouseSounds.LockNotch).Play))
            .Hides(glass, inTheCase, beamsOnHigh, slip).Shows(exchanged, beams, cage).ThenCloses(0.2f);
        borrow.Started.Calls(script.BG4DroppedDummyobject).Calls(script.TaskOneCompleted);
        borrow.Completed.Calls(Alarm(cage).Play, "alarm");

        var board = new SwallowBoard();
        swallow = Riddle(7, dial, board).Tips(6, 7);
        swallow.Solved.Calls(script.BG4MagnetSolvingCompleted);
        board.Board.NotAllHaveFlown.Calls(Hub.ShowAlphaText, Remark(19));
        script.BG4MagnetCLue = swallow.CoveredBy(dial.Area("unknown way", 50, 40, 1160, 780).Says(Remark(1)));
        swallow.Opened.Says("Pell_L11_Rule_Swallow");
        script.Bg4magnetsideSolvingManager = swallow.Manager;
    }

    /// <summary>Two grams too heavy: the hall turns red and jumps, a slip falls off its plate, and the beams come down like a
    /// cage.</summary>
    private Animator Alarm(Thing cage)
    {
        var stage = hall.Group("alarm");
        var red = stage.Area("red light", -40, -40, 2000, 1160).Hidden();
        (red.Object.Require<Image>().Colour, red.Object.Require<Image>().TakesHits) = (new(1, 0.06f, 0.1f), false);
        var slip = stage.Part(ClockHallRoom.SlipOnThePlate).Hidden();
        var (room, bars, paper) = (hall.Object.Box!.Offset, cage.Object.Box!.Offset, slip.Object.Box!.Offset);
        var plays = stage.Object.Add<Animator>();
        var clip = plays.Clip("alarm", 4).Show(red).Fade(red, 0, until: 0).Show(slip)
            .Fade(cage, 0, until: 0).Move(cage, bars + new Vector2(0, 640), until: 0)
            .At(0.6f, Sound(MuseumSounds.Alarm).Play).Fade(cage, 1, 1.3f, 1.36f)
            .Move(cage, bars, 1.3f, 1.6f, Ease.InQuad).At(1.56f, Sound(HouseSounds.MetalClang).Play)
            .Move(slip, paper - new Vector2(-46, 150), 1.7f, 2.6f, Ease.InOutSine).Turn(slip, 150, 1.7f, 2.6f)
            .Fade(slip, 0, 2.6f, 3).At(2.2f, Hub.ShowAlphaText, Remark(29));
        for (var flash = 0; flash < 3; flash++)
            clip.Fade(red, 0.5f, 0.6f + flash * 0.7f, 0.75f + flash * 0.7f)
                .Fade(red, flash < 2 ? 0.1f : 0, 0.8f + flash * 0.7f, 1.25f + flash * 0.7f);
        clip.Scale(hall, 1.03f, 1.5f, 1.56f);
        for (var jolt = 0; jolt < 6; jolt++)
            clip.Move(hall, room + new Vector2(0, (jolt % 2 == 0 ? -1 : 1) * (14 - jolt * 2)), 1.58f + jolt * 0.07f,
                1.64f + jolt * 0.07f, Ease.Linear);
        clip.Move(hall, room, 2, 2.1f).Scale(hall, 1, 2, 2.3f);
        return plays;
    }
}

/// <summary>It lies on a golden scale. A swallow guards the glass.</summary>
internal sealed class LensCase() : CloseUp(MuseumLight.Hall)
{
    private static readonly LensCase View = new();
    public static Painting Ground { get; } = View.Background("lens-case");
    public static Painting Lens { get; } = View.Part("case-lens");
    public static Painting JarBottom { get; } = View.Part("case-jar-bottom");
    public static Painting Pane { get; } = View.Part("case-pane");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blend(Whole, new(66, 84, 150), new(150, 166, 212), new(206, 212, 232));
            p.Blocks(new SKRect(0, 640, 1260, 880), MuseumLight.Marble, 300, 130, 6);
            ClockHallRoom.ScaleOfGold(p, 630, 660, 520);
        });
        s.Apart("case-lens", p => p.Put(Lenses.Borrowed(hasLabel: false), 630, 372, 290, Footing.Free));
        s.Apart("case-jar-bottom", p => p.Put(MuseumThings.JarBottom, 630, 372, 280, Footing.Free));
        s.Apart("case-pane", p =>
        {
            ClockHallRoom.GlassCase(p, new SKRect(130, 50, 1130, 640));
            SwallowPlate(p, 630, 690, 140);
        });
    }

    /// <summary>A brass swallow on a round plate with eight notches.</summary>
    internal static void SwallowPlate(Painter p, float x, float y, float radius)
    {
        p.Ball(x, y, radius, Material.Brass);
        for (var i = 0; i < 8; i++)
            using (p.At(x, y, i * 45))
                p.Form(Paths.Rect(-radius * 0.06f, -radius * 0.94f, radius * 0.12f, radius * 0.24f),
                    Material.Brass.Lit(-0.5f), radius * 0.04f);
        p.Ball(x, y, radius * 0.62f, Material.Steel.Of(new(84, 96, 140)));
        p.Swallow(x, y, radius * 0.9f, Material.Brass.Color.Lit(0.2f), 2);
    }
}
