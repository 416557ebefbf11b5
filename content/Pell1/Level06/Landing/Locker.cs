using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    private void AtLocker()
    {
        var (emptied, outside) = (landing.Part(LandingRoom.LockerOpen).Hidden(), landing.Part(LandingRoom.NetOnTheLocker));
        var locker = ZoomShot(25, landing.Area("locker", 376, 530, 210, 290), Locker.Ground);
        var open = StepsIn(22, locker);
        var inside = locker.Group("things that stay").Hidden();
        inside.Area("life ring", 240, 440, 200, 200).Says("Pell_L6_LifeRing");
        inside.Area("fishing rod", 770, 380, 260, 260).Says("Pell_L6_Fish");
        var propeller = locker.Collectable(Propeller, Locker.Propeller).Hidden();
        propeller.Record.TriggerButton!.Object.Require<Image>().IsRound = true;
        var door = locker.Part(Locker.LockerDoor);
        var asFound = locker.Part(Locker.LockerFish);
        var plates = locker.Area("fish plates", 210, 340, 840, 200).Hidden();
        var draw = StepsIn(21, locker);
        var net = locker.Part(Locker.Net);
        draw.Click(net).Sounds(HouseSounds.Cloth).Plays(0.6f, clip => clip.Vanish(net)).Hides(outside).Shows(plates)
            .Started.Says(Line(35));
        open.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.7f, clip => clip.Show(propeller).Vanish(door))
            .Hides(asFound).Shows(emptied, inside);
        fish = Puzzle(3, plates, FishSwimHome.Ground, new FishSwimHome())
            .Tips("Pell_L6_Hint_Fish", "Pell_L6_Hint_Fish_2", TipPages.Fish, TipPages.FishHome).AsFound(asFound);
        fish.Solved.Calls(script.BG5Puzzle3HasCompletedFun);
        script.BG5Puzzle3HasCompleted.Hides(plates);
    }
}

/// <summary>An iron door behind a net: five fish, and a tiny swallow.</summary>
internal sealed class Locker() : CloseUp(DesertLight.Dusk)
{
    private static readonly SKRect Door = new(190, 50, 1070, 810);

    private static readonly Locker View = new();
    public static Painting Ground { get; } = View.Background("locker-close-up");
    public static Painting Propeller { get; } = View.Part("locker-propeller");
    public static Painting LockerDoor { get; } = View.Part("locker-door");
    /// <summary>Each swims where it likes.</summary>
    public static Painting LockerFish { get; } = View.Part("locker-fish");
    public static Painting Net { get; } = View.Part("locker-net");

    protected override void Arrange(Scenery s)
    {
        var iron = Material.Iron.Of(new(112, 146, 154));
        s.OnBack(p =>
        {
            p.Planks(Whole, Material.Oak.Of(new(130, 108, 136)), 120);
            p.Plate(Door.Shrink(-24), iron.Lit(-0.1f), 26, 10);
            p.Fill(Door.Shrink(10), new(36, 40, 62), 12);
            p.Form(Paths.Rect(210, 640, 840, 30), Material.Oak, 5);
            p.Hollow(Door.Shrink(10), 70, 12);
            p.Put(Finds.Lifebelt, 340, 640, 190);
            p.Put(Finds.FishingRod, 900, 640, 250);
        });
        s.Apart("locker-propeller", p => p.Put(DesertThings.Propeller, 600, 648, 250));
        s.Apart("locker-door", p =>
        {
            p.Shadow(Door, 14, 0.7f, 18);
            p.Plate(Door, iron, 18, 8);
            p.Rivets(Door, 40, 13, Material.Steel);
            p.Swallow(980, 150, 84, Material.Brass.Color.Lit(0.15f), 3);
            Plates(p, 3, 3, 3, 3, 3);
            p.Form(Paths.Rect(560, 640, 150, 44), Material.Brass, 18);
        });
        s.Apart("locker-fish", p => Plates(p, [.. FishSwimHome.Fish.Select(fish => fish.Start)]));
        s.Apart("locker-net", p => LandingRoom.LockerNet(p, new SKRect(130, 60, 1130, 830), 92, 9));
    }

    /// <param name="hours">Where each fish swims, as on a clock.</param>
    private static void Plates(Painter p, params int[] hours)
    {
        for (var i = 0; i < hours.Length; i++)
            Plate(p, 300 + i * 166, 440, 74, hours[i] * 30);
    }

    /// <param name="turn">0 has its nose up.</param>
    internal static void Plate(Painter p, float x, float y, float radius, float turn)
    {
        using var disc = Paths.Circle(x, y, radius);
        p.Shadow(disc, radius * 0.08f);
        p.Ball(x, y, radius, Material.Brass);
        p.Raise(disc, radius * 0.06f);
        using var well = Paths.Circle(x, y, radius * 0.82f);
        p.Fill(well, new(28, 74, 92));
        p.Sink(well, radius * 0.06f);
        using (p.At(x, y, turn, radius / 100))
            Fish(p);
    }

    /// <summary>Seen from above, its nose up.</summary>
    internal static void Fish(Painter p)
    {
        p.Form("M0 -66C26 -44 30 0 10 34L30 66L0 54L-30 66L-10 34C-30 0 -26 -44 0 -66Z",
            DesertThings.Enamel(new(244, 150, 84)), 4, 5);
        p.Form("M22 -16L46 8L18 12ZM-22 -16L-46 8L-18 12Z", DesertThings.Enamel(new(250, 190, 120)), 2);
        foreach (var side in new[] { -1, 1 })
            p.Ball(side * 10, -42, 5, new(Tone.Shade, Grain.None));
        for (var i = 0; i < 3; i++)
            p.Line(Paths.Parse($"M{-16 + i * 3} {-18 + i * 16}Q0 {-8 + i * 16} {16 - i * 3} {-18 + i * 16}"),
                new SKColor(200, 90, 50).Fade(0.8f), 4);
    }
}
