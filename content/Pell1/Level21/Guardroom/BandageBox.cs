using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    /// <summary>She has walked past it, and said that she was fine.</summary>
    private void AtFirstAidBox()
    {
        var box = ZoomShot(13, guardroom.Area("first-aid box", GuardroomRoom.FirstAid).Says(Line(53)).Until(script.AsHerself, "Pell_L21_BoxIsEmpty"), BandageBox.Ground).Greets(Line(56));
        box.Collectable(Bandage, BandageBox.Roll);
        box.Collectable(ArnicaBottle, BandageBox.Arnica);
        box.Collectable(CottonWool, BandageBox.Wool);

        var bottle = Container(4, ArnicaBottle, ArnicaPanel.Ground);
        var soak = StepsIn(30, bottle, inOrder: true);
        var neck = bottle.Spot("neck", 430, 120, 400, 520);
        var wool = Empties(ArnicaBottle, bottle.Collectable(ArnicaWool, ArnicaPanel.Wool).Hidden());
        var cap = bottle.Part(ArnicaPanel.Cap);
        soak.Click(cap).Sounds(HouseSounds.LockNotch).Plays(0.6f, clip => clip.Shift(cap, 30, 80, until: 0.5f).Vanish(cap, 0.2f, 0.5f));
        soak.Drop(CottonWool, neck).Says(Line(62)).Sounds(HouseSounds.WaterDrop).Plays(0.6f, clip => clip.Appear(wool, 0.1f, 0.5f));
    }
}

/// <summary>White tin, a cross on green, and sorted by size.</summary>
internal sealed class BandageBox() : GuardroomView(1460, 390, centimetre: 17.6f, above: 7, far: 150)
{
    private static readonly BandageBox View = new();
    public static Painting Ground { get; } = View.Background("first-aid-near");
    public static Painting Roll { get; } = View.Part("bandage-in-the-box");
    public static Painting Arnica { get; } = View.Part("arnica-in-the-box");
    public static Painting Wool { get; } = View.Part("wool-in-the-box");

    protected override void Build(Set set)
    {
        const float foot = 17, upper = -3;
        var white = new Material(new(226, 222, 212), Grain.None, Gloss: 0.35f);
        PotWall(set, -10);
        set.Shape(c =>
        {
            c.Block(white.Lit(-0.12f), new(0, 0, -8), new(60, 40, 2), 0.6f);
            foreach (var side in AnimalParts.Sides)
            {
                c.Block(white, new(side * 30, 0, 0), new(2.6f, 42, 18), 0.9f);
                c.Block(white, new(0, side * 20, 0), new(62, 2.6f, 18), 0.9f);
            }
            c.Block(white, new(0, upper + 1, -0.6f), new(58, 1.8f, 15), 0.5f);
            using (c.At(30, 0, 9, 108))        // its door
            {
                c.Block(white, new(-28, 0, 0), new(56, 40, 2.6f), 1.2f);
                c.FirstAidSign(new(-28, 0, 1.4f), 28);
            }
        });
        set.Put(Finds.Thermometer, -24, upper, -2, 0, -10, scale: 0.8f);
        set.Put(Finds.Capsules, -14, upper, 0, 10, scale: 0.7f);
        set.Put(Finds.Soup, 2, upper, 0, 10, scale: 0.8f);        // the best medicine
        set.Put(Finds.Plaster, 18, upper, -2, -14, -14, scale: 0.8f);
        set.Put(Finds.Salt, 25, foot + 1.6f, -2, 10, scale: 0.75f);
        set.Apart("bandage-in-the-box", GuardroomFinds.Bandage, -19, foot + 1.6f, 1, 10, scale: 1.1f);
        set.Apart("arnica-in-the-box", GuardroomFinds.Arnica(), -1, foot + 1.6f, 0, 8);
        set.Apart("wool-in-the-box", GuardroomFinds.Wool(isWet: false), 9, foot + 1.6f, 2, scale: 0.76f);
    }
}

internal sealed class ArnicaPanel : GuardroomTable
{
    private static readonly ArnicaPanel View = new();
    public static Painting Ground { get; } = View.Background("arnica-panel");
    public static Painting Cap { get; } = View.Part("arnica-cap");
    public static Painting Wool { get; } = View.Part("arnica-wool");

    protected override void Lay(Set set)
    {
        set.Put(GuardroomFinds.Arnica(cap: false), 0, Top, 4, scale: 1.5f);
        set.Apart("arnica-cap", new(GuardroomFinds.ArnicaCap), 0, Top, 4, scale: 1.5f);
        set.Apart("arnica-wool", GuardroomFinds.Wool(isWet: true), 15, Top, 12, scale: 1.2f);
    }
}
