using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtCobbles(Thing watchman)
    {
        var cobbles = ZoomShot(7, yard.Area("cobbles", 1250, 812, 250, 120), Cobbles.Ground);
        var (toy, near) = (yard.Part(YardRoom.ToyCarInTheYard).Hidden(), cobbles.Part(Cobbles.CarBeforeHisBoots).Hidden());
        StepsIn(6, cobbles).AlsoOn(watchman).Drop(ToyCar, SKRectI.Create(60, 500, 1140, 340)).Says(Remark(8)).Refuses("Pell_L11_CutTheHose", Shears).Refuses("Pell_L11_LiftTheChair", Crowbar).Refuses(Remark(0))
            .Sounds(InterfaceSounds.WoodKnock).Plays(0.6f, clip => clip.Appear(near)).Hides(cobbles).Shows(toy).ThenCloses()
            .Started.Calls(script.BG1ToyCarHasDragged);
        script.BG1CarBatryandtoyCarHasDropped.Hides(toy, cobbles);
    }
}

/// <summary>The watchman asleep on his chair. One of its legs stands on a red hose.</summary>
internal sealed class Cobbles() : SmallSet(MuseumLight.Yard, centimetre: 4.8f, above: 12, far: 300)
{
    private static readonly Cobbles View = new();
    public static Painting Ground { get; } = View.Background("cobbles");
    public static Painting CarBeforeHisBoots { get; } = View.Part("car-before-his-boots");

    protected override void Behind(Painter p)
    {
        const float left = -1220, top = -416, nearer = 1.3f;
        p.Blurred(YardRoom.Ground, left, top, nearer);
        foreach (var there in new[] { YardRoom.WatchmansCoat, YardRoom.NetOverTheSkip })
            p.Blurred(there, left + there.Area.Left * nearer, top + there.Area.Top * nearer, nearer);
    }

    protected override void Build(Set set)
    {
        const float floor = 68;
        var hose = Makings.Glaze(new(158, 42, 42));
        set.Stones(Material.Granite.Of(new(104, 114, 148)), 0, floor, 10, 330, 170, size: 17);
        set.Shape(c => c.Block(Makings.Dark, new(0, floor + 4, 10), new(400, 4, 168)));        // what is seen between them
        set.Put(Watchman.Asleep, -8, floor, -6, turn: 78);
        set.Shape(c =>
        {
            // Below the leg of the chair it is flat: no water gets through.
            c.Bend(hose, 2.1f, 2.1f, 0, new(-180, floor - 2, 48), new(-62, floor - 2, 30), new(-46, floor - 2, 20));
            c.Rod(hose, 2.1f, 1.1f, 0.2f, new(-46, floor - 2, 20), new(-38, floor - 1.1f, 13));
            c.Ball(hose.Lit(-0.1f), new(-32.6f, floor - 0.9f, 9), new Vector3(8, 1.2f, 3.2f), join: 2);
            c.Rod(hose, 1.1f, 1.9f, 0.6f, new(-28, floor - 1.1f, 5.6f), new(-21, floor - 1.9f, -2));
            c.Bend(hose, 1.9f, 2.2f, 0.2f, new(-21, floor - 1.9f, -2), new(-15, floor - 2, -10), new(-20, floor - 2, -30), new(-200, floor - 2, -48));
        });
        set.Apart("car-before-his-boots", MuseumThings.ToyCar, 8, floor, 36, turn: -14);
    }
}
