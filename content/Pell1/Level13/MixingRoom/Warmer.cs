/*
 * Warms the cold salts over a tea light. AtWarmer allows two steps in order, first the matches and
 * then the salts, and the second leaves warm salts that can be taken. Warmer models the bench and
 * supplies the flame and both cups as parts.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtWarmer()
    {
        // The flame as seen from the room, shown once the light is lit here.
        var burning = mixing.Part(MixingRoom.TeaLightBurns).Hidden();
        var warmer = ZoomShot(10, mixing.Area("warmer", 964, 478, 146, 84), Warmer.Ground);
        warmer.Rest("things round the warmer").Says("Pell_L13_LukeWarm");
        var warm = StepsIn(13, warmer, inOrder: true);
        var flame = warmer.Part(Warmer.Flame).Hidden();
        var cold = warmer.Part(Warmer.Cold).Hidden();
        var salts = warmer.Collectable(WarmSalts, Warmer.Warm).Hidden();
        warm.Drop(Matches, Warmer.Light).Says(Line(10)).Sounds(MixingSounds.Match).Plays(0.6f, clip => clip.Appear(flame, 0.2f, 0.5f)).Shows(burning);
        // An empty cup and the green flask get answers of their own. The warm salts are fading in
        // from 0.9 s, and the cold ones start to go only at 1.5, so the plate is not left bare.
        warm.Drop(ColdSalts, Warmer.Plate).Says("Pell_L13_WarmPlate").Refuses(Line(11), Cup).Refuses(Line(18), GreenFlask).Sounds(HouseSounds.MetalClang)
            .Plays(1.8f, clip => clip.Appear(cold, 0, 0.2f).Appear(salts, 0.9f, 1.6f).Vanish(cold, 1.5f));
    }
}

/// <summary>A brass plate over a tea light, for cups that got cold while something was explained.</summary>
internal sealed class Warmer() : SmallSet(LabLight.MixingRoom, centimetre: 14.6f, above: 15, far: 120)
{
    /// <summary>
    /// Plate ends at y 470 and Light begins at 480, so a match for the light does not land on the
    /// plate.
    /// </summary>
    public static readonly SKRectI Plate = SKRectI.Create(420, 180, 420, 290), Light = SKRectI.Create(500, 480, 260, 170);

    private static readonly Warmer View = new();
    public static Painting Ground { get; } = View.Background("warmer");
    public static Painting Flame { get; } = View.Part("tea-light-flame");
    public static Painting Cold { get; } = View.Part("cold-salts-on-the-plate");
    public static Painting Warm { get; } = View.Part("warm-salts-on-the-plate");

    protected override void Behind(Painter p) => MixingRoom.Behind(p, 1030, 500);

    protected override void Build(Set set)
    {
        set.BenchTop(19);
        set.Put(MixingFurniture.Warmer, 0, 19, 0, scale: 1.1f);
        set.Put(Finds.Mug, -27, 19, -6, turn: 30);
        set.Put(Finds.Spoon, -22, 19, 9, turn: 40, scale: 0.8f);
        set.Put(LabGlass.EmptyGlass, 27, 19, -8);
        set.Put(Finds.Thermometer, 25, 19, 8, turn: -30, scale: 0.7f);
        // These heights fit a warmer that stands at 19 with scale 1.1: the flame is 7.8 above its
        // foot and the salts 17.4. Whoever moves or scales it must set them again.
        set.Apart("tea-light-flame", MixingFurniture.Flame(0.9f), 0, 11.2f, 0);
        set.Apart("cold-salts-on-the-plate", LabThings.ColdSalts, 0, 1.6f, 0);
        // The same point as the cold salts, so one turns into the other without a jump.
        set.Apart("warm-salts-on-the-plate", LabThings.WarmSalts, 0, 1.6f, 0);
    }
}
