/*
 * Lets the player cut the ripe chillies from the plant with the knife and then pick them up.
 * AtChilliPlant opens the close-up from the mixing room and sets the one step; ChilliPlant builds
 * the shelf, the plant and the pods. Ripe and cut pods are separate parts, so the clip can trade
 * one for the other without touching the plant.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtChilliPlant()
    {
        var plant = ZoomShot(8, mixing.Area("chilli plant", 1440, 416, 180, 230), ChilliPlant.Ground);
        plant.Rest("things round the plant").Says("Pell_L13_HotSummer");
        var cut = StepsIn(3, plant);
        var ripe = plant.Part(ChilliPlant.Ripe);
        // The same part serves the view from across the room, at a width of 271, so no second
        // picture of the pods is needed.
        mixing.FromAfar(1396, 464, width: 271, ripe);
        var chillies = plant.Collectable(Chilli, ChilliPlant.Cut).Hidden();
        // The pods move by 150 and are gone at 0.45, while the cut ones start to show at 0.4, so
        // the two just overlap.
        cut.Drop(Knife, ChilliPlant.Ripe).Says(Line(1)).Sounds(HouseSounds.Cloth)
            .Plays(0.8f, clip => clip.Shift(ripe, 0, -150, 0, 0.4f, Ease.InQuad).Vanish(ripe, 0.3f, 0.45f).Appear(chillies, 0.4f, 0.6f));
    }
}

/// <summary>It lives in raspberry light, and thinks that it is always summer.</summary>
internal sealed class ChilliPlant() : SmallSet(LabLight.MixingRoom, centimetre: 12, above: 8, far: 150)
{
    private static readonly ChilliPlant View = new();
    public static Painting Ground { get; } = View.Background("chilli-plant");
    public static Painting Ripe { get; } = View.Part("ripe-chillies");
    public static Painting Cut { get; } = View.Part("cut-chillies");

    protected override void Behind(Painter p) => MixingRoom.Behind(p, 1690, 610, 4.6f);

    protected override void Build(Set set)
    {
        set.Put(new(c => c.Turned(MixingFurniture.Enamel.Lit(-0.06f), "M0 0L46 0L46 3L0 3Z", 1)), 0, 30, 0);
        set.Put(MixingFurniture.ChilliPlant(), -2, 30, 0);
        set.Put(Finds.Thermometer, -31, 30, 4, turn: 20, scale: 0.9f);
        set.Put(Finds.Sunglasses, 28, 30, 14, turn: -24, scale: 0.9f);
        set.Apart("ripe-chillies", new(c =>
        {
            // Gives x -4.4, 0 and 4.4, with the middle pod 1.6 lower and each one a little further
            // back. The two stems below both end at -2, -11, -6, where the bunch hangs together.
            for (var i = 0; i < 3; i++)
                MixingFurniture.HangingPod(c, new(i * 4.4f - 4.4f, i % 2 * 1.6f, -i), i * 3 + 1, 1.5f);
            c.Bend(MixingFurniture.Green, 0.9f, 0.7f, 0, new(-4, 0, 0), new(0, -4, -1), new(-2, -11, -6));
            c.Bend(MixingFurniture.Green, 0.9f, 0.7f, 0, new(4, 0, -1), new(1, -4, -1), new(-2, -11, -6));
        }), 14, -2, 17);
        set.Apart("cut-chillies", LabThings.Chillies, 15, 30, 16, scale: 1.1f);
    }

    protected override void Air(Scenery s) => s.OnBack(p => p.Later(q => q.Glow(640, -60, 560, new SKColor(255, 96, 136), 0.5f)));
}
