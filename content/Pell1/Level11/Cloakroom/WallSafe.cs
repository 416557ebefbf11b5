using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtSafe()
    {
        var ajar = cloakroom.Part(CloakroomRoom.SafeOpen).Hidden();
        var safe = ZoomShot(25, cloakroom.Area("wall safe", 776, 370, 138, 138), WallSafe.Ground);
        var listen = StepsIn(29, safe);
        var dial = StepsIn(36, safe, inOrder: true);
        var box = safe.Collectable(TipBox, WallSafe.TipBox).Hidden();
        var door = safe.Part(WallSafe.Door);
        var knob = safe.Part(WallSafe.Knob);
        var coughs = safe.Part(WallSafe.StethoscopeOnTheSafe).Hidden();
        var listens = safe.Area("door that is listened to", 246, 46, 768, 768).Says("Pell_L11_TurnAndListen").Hidden();
        var grips = Enumerable.Range(1, 3).Select(turn => safe.Area($"knob, turn {turn}", 500, 300, 260, 260).Hidden()).ToArray();
        listen.Drop(Stethoscope, SKRectI.Create(246, 46, 768, 768)).Says(Remark(22)).Sounds(InterfaceSounds.SmallClick)
            .Plays(0.4f, clip => clip.Appear(coughs)).Shows(listens, grips[0])
            .Started.Says(Remark(23));
        dial.Click(grips[0]).Sounds(HouseSounds.GearTurns).Plays(0.7f, clip => Ticks(clip, knob, -70)).Hides(grips[0])
            .Shows(grips[1]);
        dial.Click(grips[1]).Sounds(HouseSounds.GearTurns).Plays(0.7f, clip => Ticks(clip, knob, 40)).Hides(grips[1])
            .Shows(grips[2]).Completed.Says("Pell_L11_Warmer");
        dial.Click(grips[2]).Sounds(HouseSounds.GearTurns)
            .Plays(2.8f, clip => Ticks(clip, knob, -110).At(1.2f, Sound(MuseumSounds.Cough).Play).Vanish(coughs, 1.6f, 1.9f)
                .Vanish(knob, 2, 2.7f).Vanish(door, 2, 2.7f).At(2, Sound(HouseSounds.LockOpens).Play))
            .Hides(grips[2], listens).Shows(box, ajar);
        ZoomShot(26, cloakroom.Area("portrait", 964, 190, 184, 260), Portrait.Ground)
            .Opened.Calls(script.BG3ScrollSolvingClueViewed);

        OpenTipBox();
    }

    private AnimationClip Ticks(AnimationClip clip, Thing knob, float degrees) =>
        clip.Turn(knob, degrees, until: 0.5f).At(0.5f, Sound(HouseSounds.LockNotch).Play);
}

/// <summary>A round black door without a number, worn bright in the middle.</summary>
internal sealed class WallSafe() : CloseUp(MuseumLight.Cloakroom)
{
    private static readonly WallSafe View = new();
    public static Painting Ground { get; } = View.Background("wall-safe");
    public static Painting TipBox { get; } = View.Part("safe-tip-box");
    public static Painting Door { get; } = View.Part("safe-door");
    public static Painting Knob { get; } = View.Part("safe-knob");
    public static Painting StethoscopeOnTheSafe { get; } = View.Part("stethoscope-on-the-safe");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, Material.Iron.Of(new(104, 98, 118)));
            p.Rivets(Whole, 50, 18, Material.Steel);
            using var hole = Paths.Circle(630, 430, 360);
            p.Fill(hole, new(34, 28, 46));
            p.Hollow(hole, 90);
            using (p.Inside(hole))
                p.Form(Paths.Rect(250, 610, 760, 50), Material.Steel, 0);
        });
        s.Apart("safe-tip-box", p => p.Put(MuseumThings.TipBox, 630, 626, 300));
        s.Apart("safe-door", p =>
        {
            p.Ball(630, 430, 384, Material.Iron.Of(new(70, 66, 86)) with { Gloss = 0.6f });
            using (var rim = Paths.Circle(630, 430, 384))
                p.Raise(rim, 14);
            p.Hinge(new SKRect(236, 340, 316, 520), Material.Steel);
        });
        s.Apart("safe-knob", p =>
        {
            p.Ball(630, 430, 96, Material.Steel.Lit(0.2f));
            p.Form(Paths.Rect(606, 342, 48, 176), Material.Steel.Lit(0.05f), 20);
        });
        s.Apart("stethoscope-on-the-safe",
            p => p.Put(new Prop(MuseumThings.Stethoscope) { Turn = 8 }, 385, 560, 430, Footing.Hanging));
    }
}
