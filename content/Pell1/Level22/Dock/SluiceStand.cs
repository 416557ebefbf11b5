using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level22;

public sealed partial class Level22Scene
{
    private void AtSluiceStand(ZoomShot stand, Thing pull, Thing allBurn)
    {
        stand.Greets(Line(34));
        var open = StepsIn(50, stand);
        var lever = stand.Part(SluiceView.Lever).Hidden();
        open.Drop(Crowbar, stand.Spot("socket", SluiceView.Socket)).Says(Line(34)).Refuses("Pell_L22_TooShort", WinchHandle, PumpHandle, Crank).Sounds(HouseSounds.MetalClang).Plays(0.7f, clip => clip.Appear(lever, 0, 0.2f)).Hides(stand).Shows(pull, allBurn).ThenCloses();
    }

    /// <summary>Black water runs in, the lamp breaks into a thousand pieces, and she rises beside a plank.</summary>
    private void WaterRises(Thing lever, Thing plank)
    {
        const float begins = 0.8f, floats = 2, full = 6.4f, seconds = 8.4f;
        var water = DockRoom.Rising.Select(level => boat.Water.Part(level).Hidden()).ToList();
        StepsOn(58, lever).Click(lever).Sounds(HouseSounds.MetalClang).Plays(seconds, clip =>
        {
            clip.Turn(lever, 42, 0, 0.5f).At(0.5f, Sound(DockSounds.Flood).Play).Shift(boat.Floats, 0, -DockRoom.Rises, 0, 0);
            for (var i = 0; i < water.Count; i++)
                clip.Appear(water[i], begins + (full - begins) * i / water.Count, begins + (full - begins) * (i + 1) / water.Count);
            clip.Appear(boat.Floats, floats - 0.3f, floats + 0.2f).Vanish(boat.IsDown, floats, floats + 0.4f).Shift(boat.Floats, 0, 0, floats, full, Ease.InOutSine)
                .Turn(boat.Floats, 1.6f, floats, floats + 1.2f, Ease.InOutSine).Turn(boat.Floats, -1.2f, floats + 1.2f, floats + 2.6f, Ease.InOutSine).Turn(boat.Floats, 0, floats + 2.6f, full + 0.6f, Ease.InOutSine)
                .At(full - 0.4f, Sound(DockSounds.BilgePump).Play).Appear(boat.Plank, full + 0.6f, full + 1);
        }).Hides(lever).Shows(plank);
    }
}

/// <summary>Three lamps burn, and the lever is gone. Somebody has stirred with it.</summary>
internal sealed class SluiceView() : DockView(1130, 430, centimetre: 6.4f, above: 6, far: 300)
{
    private const float Low = 52, Size = 0.7f;

    public static readonly SkiaSharp.SKRectI Socket = new(520, 380, 740, 760);

    private static readonly SluiceView View = new();
    public static Painting Ground { get; } = View.Background("sluice-stand-near");
    public static Painting Lever { get; } = View.Part("crowbar-as-a-lever");

    protected override void Build(Set set)
    {
        Quay(set, Low, 320, 150);
        set.Put(DockClay.Stand, 0, Low, 0, scale: Size);
        for (var i = 0; i < 3; i++)
            set.Put(DockClay.StandLamp, (i * 21 - 21) * Size, Low - 146 * Size, 8, scale: Size);
        set.Put(Finds.Ladle, 52, Low, 22, 0, -84, 60, 1.1f);
        set.Put(Finds.Mug, -56, Low, 18, 20, scale: 1.1f);
        set.Apart("crowbar-as-a-lever", StoreFinds.Crowbar, 0, Low - 30, 13, 0, 14, 0, 1.2f);
    }
}
