using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Game.Interface;
using BrindleCove.Engine;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    private Solving noon = null!;

    /// <summary>The last of Father's locks. He has written on it what it is about.</summary>
    private void AtLocker(Place platform)
    {
        var (shut, opened) = (platform.Part(CliffRoom.LockerShut), platform.Part(CliffRoom.LockerOpen).Hidden());
        var locker = ZoomShot(43, platform.Area("locker", CliffRoom.LockerShut.Area), LockerView.Ground);
        Letter(locker.Part(LockerView.Plate).Says("Pell_L25_Locker_Said"), "Pell_L25_Locker", by: TextStyles.OldHand.At(32).Centred().Shrinking(0.7f), width: 180, x: -10, y: -6);
        locker.Area(LockerView.Goggles).Says("Pell_L25_Locker_Goggles");
        locker.Area(LockerView.Alarm).Says("Pell_L25_Locker_Alarm").Sounds(FourNotes.Clock);
        var (wind, open) = (StepsIn(48, locker), StepsIn(23, locker));
        var parachute = locker.Collectable(Parachute, LockerView.Parachute).Hidden();
        parachute.Taken.Says(Line(51));
        var lid = locker.Part(NoonBoard.Clock, (CloseUp.Width - NoonBoard.Size) / 2, (CloseUp.Height - NoonBoard.Size) / 2);
        var empty = locker.Group("empty hollow");
        locker.Greets(Line(50), of: empty);
        noon = Lock(6, locker, new NoonBoard(), script.SolvingBg_5Completed, tips: 10);
        noon.Hidden();
        wind.Drop(Swallow, LockerView.Hollow).Says(Line(50)).Sounds(InterfaceSounds.WoodKnock).Hides(empty).Shows(noon);
        open.Automatic().Sounds(HouseSounds.DoorOpen).Plays(1.2f, clip => clip.Scale(lid, new Vector2(0.06f, 1), 0.1f, 1, Ease.InOutSine).Hide(lid, 1)).Hides(noon, lid, shut).Shows(parachute, opened);
    }
}

/// <summary>A drum lined with red felt. In it hangs what one needs to be home by noon, and who packed it.</summary>
internal sealed class LockerView() : CliffView(1376, 600, Centimetre, above: 0, far: 260)
{
    private const float Centimetre = 6.6f;

    private static readonly LockerView View = new();
    public static Painting Ground { get; } = View.Background("locker-near");
    public static Painting Parachute { get; } = View.Part("parachute-on-its-hook");
    public static Painting Goggles { get; } = View.Detail("goggles-of-the-locker", Finds.Goggles);
    public static Painting Alarm { get; } = View.Detail("alarm-clock-of-the-locker", Finds.AlarmClock);
    public static Painting Plate { get; } = View.Part("plate-of-the-locker");

    /// <summary>Where the ball begins.</summary>
    public static readonly SkiaSharp.SKRectI Hollow = SkiaSharp.SKRectI.Create(570, 590, 120, 120);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            using (c.At(0, 0, -16, 0, 90))
            {
                c.Turned(Brass.Lit(-0.06f), "M0 14L57 14L59 10L59 -18L57 -22L0 -22Z", 2);
                c.Turned(Cloth(new(150, 44, 52)), "M0 10L51.4 10L51.4 -30L0 -30Z", 1, cut: true);
            }
            c.Ring(Brass.Lit(0.08f), new(0, 0, 7), 54, 2);
            c.Rod(Brass, 1.4f, 1.4f, 0, new(-40, -27, -20), new(40, -27, -20));
            c.Bend(Brass, 1, 1, 0, new(0, -27, -19), new(0, -24, -12), new(0, -20, -12), new(0, -20, -16));
            c.Block(Oak, new(0, 33, -14), new(76, 3, 24), 1);
        });
        set.Shape(c =>
        {
            c.Rod(Brass, 1.1f, 1.1f, 0, new(-52, -27, -4), new(-92, -27, 7));
            c.Ball(Brass, new(-92, -27, 7), 2);
            foreach (var side in AnimalParts.Sides)
                c.Rod(Steel, 0.5f, 0.5f, 0, new(side * 12 - 75, -27, 7), new(side * 12 - 75, -13, 8));
        });
        set.Put(Finds.Goggles, -25, 31.4f, -12, 20);
        set.Put(Finds.AlarmClock, 27, 31.4f, -12, -14, scale: 0.9f);
        set.Apart("parachute-on-its-hook", CliffFinds.Parachute, 0, 25.4f, -8, -8, scale: 1.05f);
        set.Apart("plate-of-the-locker", new(c =>
        {
            c.Block(Glaze(new(236, 196, 116)), default, new(31, 15, 1.6f), 0.8f);
            foreach (var side in AnimalParts.Sides)
                c.Ball(Steel, new(side * 12, -5.6f, 1), 0.8f);
        }), -75, -7, 8);
    }
}
