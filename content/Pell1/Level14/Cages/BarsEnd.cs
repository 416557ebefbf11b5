/*
 * Runs the close view where the long bar is freed in three steps, and models what is seen there.
 * The player sets the chisel, strikes it with the hammer so that the pin flies out, and pulls the
 * bar; only then is the script's door routine called. BarsEnd supplies the ground and three
 * separate paintings, which the scene can therefore move and hide one by one.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

public sealed partial class Level14Scene
{
    /// <param name="endOfTheBar">The same in the picture of the whole wall.</param>
    private void AtBarsEnd(Thing endOfTheBar)
    {
        var bar = ZoomShot(35, cages.Area("end of the long bar", 1440, 640, 110, 110), BarsEnd.Ground);
        var pull = StepsIn(31, bar, inOrder: true).AlsoOn(endOfTheBar);
        // Hidden until the hammer step shows it, so the bar can't be pulled while the pin holds.
        var grip = bar.Area("loose bar", 0, 390, 1260, 200).AlsoTouchedAt(SKRectI.Create(640, 250, 560, 140)).Hidden();
        var loose = bar.Part(BarsEnd.Bar);
        // The bar's picture lies over the grip and would otherwise catch the clicks meant for it.
        loose.Object.Get<Image>()!.TakesHits = false;
        var (pin, chisel) = (bar.Part(BarsEnd.Pin), bar.Part(BarsEnd.Chisel).Hidden());
        pull.Drop(Chisel, BarsEnd.Chisel).Says(Line(52)).Sounds(InterfaceSounds.SmallClick).Plays(0.5f, clip => clip.Appear(chisel));
        // The first blow lifts only the chisel; the second, at 0.6, lifts the pin with it. Both
        // are gone by 1.3, inside the 1.5 of the clip.
        pull.Drop(Hammer, BarsEnd.Chisel).Says(Line(77)).SaysFirst(Line(65)).Plays(1.5f, clip => clip
            .At(0.1f, Sound(HouseSounds.MetalClang).Play).Shift(chisel, 0, -16, 0.1f, 0.2f).At(0.6f, Sound(HouseSounds.MetalClang).Play).Shift(chisel, 0, -40, 0.6f, 0.7f)
            .Shift(pin, 0, -60, 0.6f, 0.7f).Shift(pin, 20, -420, 0.8f, 1.3f, Ease.InQuad).Vanish(pin, 1, 1.3f).Vanish(chisel, 1, 1.3f)).Shows(grip);
        pull.Click(grip).Says("Pell_L14_NoPin").Sounds(CatcherSounds.TruckRolls).Plays(1.1f, clip => clip.Shift(loose, 900, 0, 0, 1, Ease.InQuad)).Hides(bar, loose).ThenCloses(0.2f).Started.Calls(script.DoorAutomaticBg4);
    }
}

/// <summary>Here ends the bar that runs through forty doors. A flat pin holds it.</summary>
internal sealed class BarsEnd() : CagesGround(1500, 650, centimetre: 10, above: 10, far: 210)
{
    /// <summary>
    /// Must stay above the paintings: initialisers run in order, and they call View.
    /// </summary>
    private static readonly BarsEnd View = new();
    public static Painting Ground { get; } = View.Background("end-of-the-long-bar");
    public static Painting Bar { get; } = View.Part("long-bar");
    public static Painting Pin { get; } = View.Part("flat-pin");
    public static Painting Chisel { get; } = View.Part("chisel-on-the-pin");

    protected override void Build(Set set)
    {
        Soil(set, 44, 260, 150, -10);
        set.Shape(c =>
        {
            var wood = Material.Oak.Lit(0.14f);
            c.Block(wood, new(-40, 36, -12), new(96, 6, 54), 1);
            c.Block(wood, new(-40, -38, -12), new(96, 6, 54), 1);
            c.Block(wood.Lit(-0.2f), new(-40, 0, -36), new(92, 76, 4), 0.8f);
            c.Block(wood.Lit(0.06f), new(6, 0, -12), new(6, 76, 54), 1);
            c.Block(wood.Lit(0.06f), new(-86, 0, -12), new(6, 76, 54), 1);
            for (var i = 0; i < 4; i++)
                c.Rod(Material.Steel, 1.4f, 1.4f, 0, new(-78 + i * 25, 32, 16), new(-78 + i * 25, -34, 16));
            c.Block(wood, new(23, 24, 6), new(12, 42, 10), 1);            // a post, and on its plate two rings for the bar
            c.Block(Material.Iron.Lit(0.2f), new(23, 6, 12.6f), new(38, 20, 3), 1);
            c.Bolts(Material.Steel, new(23, 6, 14.2f), 32, 14);
            // The rings are turned so that the bar passes through them. The pin stands at 23,
            // halfway between 11 and 35.
            foreach (var x in new[] { 11f, 35 })
                using (c.At(x, 6, 20, turn: 90))
                    c.Ring(Material.Iron.Lit(0.36f), default, 5.6f, 2);
        });
        set.Put(Dog.Dachshund.Sitting, -46, 33, -22, 52, scale: 1.25f);
        // The names given to Apart must match those asked for by Part above. This one is modelled
        // in the set's own coordinates and so is put at 0, 0, 0, unlike the pin.
        set.Apart("long-bar", new(c =>
        {
            c.Rod(Material.Iron.Lit(0.34f) with { Gloss = 0.4f }, 3.4f, 3.4f, 0, new(-96, 6, 21), new(62, 6, 21));
            c.Ball(Material.Iron.Lit(0.4f), new(64, 6, 21), 5.4f);
        }), 0, 0, 0);
        set.Apart("flat-pin", new(c =>
        {
            c.Rod(Material.Brass, 2, 2, 0, new(0, -6, 0), new(0, 16, 0));
            c.Turned(Material.Brass.Lit(0.1f), "M0 -6L7 -6L7 -9L0 -9Z", 0.6f);
        }), 23, 6, 21);
        set.Apart("chisel-on-the-pin", CatcherFinds.Chisel, 23, -3.4f, 21, 0, 0, 4, 1.3f);
    }
}
