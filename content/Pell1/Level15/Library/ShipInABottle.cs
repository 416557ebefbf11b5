/*
 * Sets up the ship in a bottle, from the bracket on the wall to the tiny key inside. AtBracket
 * first makes the zoom, where the bottle can be taken and three other things only earn a remark,
 * and then the panel in which the bottle is opened. There the corkscrew swaps the corked bottle
 * for the open one and brings out the key. BottleView paints the bracket and supplies the separate
 * pieces that the zoom uses.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    private void AtBracket()
    {
        var far = library.Part(LibraryRoom.Bottle);
        var bracket = ZoomShot(16, library.Area("ship in a bottle", 780, 262, 190, 100), BottleView.Ground).Greets(Line(24)).Refuses("Pell_L15_ItWouldBreak", Boots);
        bracket.Area(BottleView.Wheel).Says("Pell_L15_TooLarge");
        bracket.Area(BottleView.Lighthouse).Says("Pell_L15_SmallLight");
        bracket.Area(BottleView.Shell).Says("Pell_L15_QuietShell");
        bracket.Collectable(Bottle, BottleView.Bottle).Hides(far);

        NotTogether(Bottle, Boots, "Pell_L15_ItWouldBreak");
        var panel = Container(2, Bottle, LibraryPanels.Ground);
        var pull = StepsIn(3, panel);
        var open = panel.Part(LibraryPanels.OpenBottle).Hidden();
        // The key starts hidden and is tied to the bottle through Empties; the drop below takes it
        // as the last thing to appear.
        var key = Empties(Bottle, panel.Collectable(TinyKey, LibraryPanels.TinyKey).Hidden());
        var corked = panel.Part(LibraryPanels.Bottle);
        // The two bottles cross-fade over the same stretch, 0.2 to 0.5, so there is no moment
        // without a bottle. The key begins at 0.4, when the open one is already mostly there.
        pull.Drop(Corkscrew, LibraryPanels.Bottle).Says(Line(25)).Refuses("Pell_L15_ItWouldBreak", Boots).Sounds(HouseSounds.GlassClink).Plays(0.8f, clip => clip.Appear(open, 0.2f, 0.5f).Vanish(corked, 0.2f, 0.5f).Appear(key, 0.4f, 0.7f));
    }
}

/// <summary>Before quilted leather, where other people have flowers.</summary>
internal sealed class BottleView() : LibraryView(880, 320, centimetre: 16, above: 7, far: 150)
{
    /// <summary>
    /// Has to come before the paintings below, whose initialisers use it.
    /// </summary>
    private static readonly BottleView View = new();
    public static Painting Ground { get; } = View.Background("bracket");
    public static Painting Bottle { get; } = View.Part("bottle-on-the-bracket");
    public static Painting Wheel { get; } = View.Detail("wheel-on-the-leather");
    /// <summary>
    /// Lighthouse and shell are given to Detail as sculptures, the same ones that Build puts on the
    /// shelf. The wheel has no sculpture of its own to pass, so it is found by the name given to
    /// set.Named.
    /// </summary>
    public static Painting Lighthouse { get; } = View.Detail("lighthouse-on-the-bracket", Finds.Lighthouse);
    public static Painting Shell { get; } = View.Detail("shell-on-the-bracket", Finds.Shell);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(LibraryThings.RedLeather.Lit(-0.2f), new(0, 0, -26), new(120, 90, 2), 0.4f);
            // Odd rows are shifted by 8, half the distance between two studs, which gives the
            // diamond pattern of quilting.
            for (var row = 0; row < 5; row++)
                for (var i = 0; i < 7; i++)
                    c.Ball(LibraryThings.Gold, new(i * 16 - 52 + row % 2 * 8, row * 16 - 34, -24.6f), new Vector3(1.3f, 1.3f, 0.8f));
            // The top of the board lies at 16.6 - 1.7 = 14.9, which is why the things on it are
            // put at a height of 15.
            c.Block(LibraryFurniture.Wood.Lit(0.1f), new(0, 16.6f, 2), new(62, 3.4f, 24), 1.2f);
            foreach (var side in new[] { -1, 1 })
                c.Bend(LibraryThings.Gold, 1.3f, 1, 0, new(side * 22, 18, 11), new(side * 22, 27, 7), new(side * 22, 32, -6));
        });
        set.Named("wheel-on-the-leather", new(c =>          // of a ship that went to the bottle
        {
            c.Ring(LibraryFurniture.Wood.Lit(0.2f), default, 5.4f, 0.9f);
            for (var i = 0; i < 8; i++)
                using (c.At(0, 0, 0, roll: i * 45))
                    c.Rod(LibraryFurniture.Wood.Lit(0.3f), 0.5f, 0.7f, 0, default, new(0, -8.2f, 0));
            c.Ball(LibraryThings.Gold, default, new Vector3(1.7f, 1.7f, 1.4f));
        }), 7, -15.4f, -21);
        set.Shape(c =>          // a lamp on an arm
        {
            c.Bend(LibraryThings.Gold, 1, 0.8f, 0, new(-30, -8, -24), new(-30, -6, -14), new(-30, -12, -13));
            c.Ball(LibraryThings.Gold, new(-30, -8, -23.6f), new Vector3(3, 3, 1.2f));
            using (c.At(-30, 0, -13))
                c.Turned(LibraryThings.Gold, "M0 -12L2.6 -12L4 -14.4L0 -14.4Z", 0.3f);
            c.Ball(Makings.Glaze(new(255, 214, 136)) with { Glow = 0.8f }, new(-30, -18, -13), 4.6f);
        });
        set.Put(Finds.Lighthouse, 26, 15, 3, turn: -10, scale: 0.72f);
        set.Put(Finds.Shell, -27, 15, 8, turn: 30, scale: 0.6f);
        set.Apart("bottle-on-the-bracket", LibraryThings.ShipInABottle, -2, 15, 2, scale: 1.06f);
    }
}
