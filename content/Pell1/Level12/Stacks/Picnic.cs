/*
 * Sets up the picnic in the stacks: AtPicnic registers the lunch in the room and its close-up,
 * from which just the corkscrew can be taken. The class Picnic models the lunch in clay for that
 * close-up. Spread takes a flag for the corkscrew, so the same lunch can be made with it or
 * without it.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtPicnic()
    {
        // The lunch without the corkscrew stays in place throughout. The picture with it comes
        // after, and is hidden when the corkscrew is collected, which leaves the first one in
        // view.
        stacks.Part(StacksRoom.Picnic);
        var opener = stacks.Part(StacksRoom.PicnicWithCorkscrew);
        var basket = ZoomShot(6, stacks.Area("picnic", 320, 840, 390, 170), Picnic.Ground).Refuses("Pell_L12_Picnic").Stays();
        // This wide area takes in nearly the whole of the three below, so it comes first and the
        // more telling ones are laid over it.
        basket.Area("rest of the lunch", 130, 130, 1010, 610).Says("Pell_L12_LunchStays");
        basket.Area("cheese", 180, 170, 320, 310).Says("Pell_L12_Cheese");
        basket.Area("grapes", 380, 420, 230, 240).Says("Pell_L12_Grapes");
        basket.Area("book face down", 810, 450, 340, 270).Says("Pell_L12_FaceDown");
        basket.Collectable(Corkscrew, Picnic.CorkscrewInTheBasket).Hides(opener);
    }
}

/// <summary>Cheese under glass, a book face down, and a corkscrew on a cloth. Somebody meant to come back.</summary>
internal sealed class Picnic() : SmallSet(LibraryLight.Stacks, centimetre: 14, above: 44, far: 120)
{
    private static readonly Picnic View = new();
    public static Painting Ground { get; } = View.Background("picnic-basket");
    public static Painting CorkscrewInTheBasket { get; } = View.Part("corkscrew-in-the-basket");

    protected override void Behind(Painter p) => p.Blurred(StacksRoom.Ground, -800, -1700, 2.4f);

    protected override void Build(Set set)
    {
        set.Stones(StacksRoom.Stone, 0, 12, 0, 150, 120, 40);
        set.Put(Spread(hasCorkscrew: false), 0, 12, 0);
        // The corkscrew is a picture of its own so that it can be taken, and the spread beside it
        // is made without one. Angle, x and z repeat those in Spread; its height of 9.6 is close
        // to the 12 - 2 = 10 at which the other things lie. Move both together.
        set.Apart("corkscrew-in-the-basket", Set.Lying(LibraryFinds.Corkscrew, -50), 8, 9.6f, 17);
    }

    /// <summary>The whole lunch on its cloth.</summary>
    public static Sculpture Spread(bool hasCorkscrew) => new(c =>
    {
        // Red and white, and nowhere quite flat.
        for (var row = 0; row < 9; row++)
            for (var i = 0; i < 12; i++)
                c.Block((i % 2 + row % 2) switch
                {
                    0 => new(new(228, 216, 194), Grain.Cloth),
                    1 => new(new(206, 120, 104), Grain.Cloth),
                    _ => new Material(new(178, 56, 50), Grain.Cloth),
                }, new(i * 7 - 38.5f, -1 - MathF.Sin(i * 1.1f + row) * 0.5f, row * 7 - 28), new(7.1f, 1.4f, 7.1f), 0.5f);
        Lies(CheeseBell, -23, -7);
        Lies(Finds.Grapes, -6, 14, turn: 20, nod: -70, scale: 0.9f);
        Lies(Finds.Baguette, 6, -19, nod: -80, roll: 70);
        Lies(Finds.Goblet, 5, -4, scale: 1.05f);
        Lies(FaceDown, 27, 5, turn: -16);
        Lies(Finds.Apple, -31, 16, turn: 12, nod: -36, scale: 0.7f);
        if (hasCorkscrew)
            Lies(Set.Lying(LibraryFinds.Corkscrew, -50), 8, 17);
        var dice = new Dice(new SKRect(8, 1, 2, 2));
        for (var i = 0; i < 26; i++)
            c.Ball(Makings.Crumb.Lit(dice.Between(-0.2f, 0)), new(dice.Between(-16, 18), -2.2f, dice.Between(-12, 22)), dice.Between(0.3f, 0.8f));

        // Puts a thing on the cloth at x and z. The -2 is near the top of the blocks, as up is
        // negative here, and the using ends the placement before the next thing is set down.
        void Lies(Sculpture thing, float x, float z, float turn = 0, float nod = 0, float roll = 0, float scale = 1)
        {
            using (c.At(x, -2, z, turn, nod, roll, scale))
                c.Put(thing);
        }
    });

    /// <summary>One slice is gone.</summary>
    private static Sculpture CheeseBell { get; } = new(c =>
    {
        c.Turned(Makings.Oak, "M0 0L15 0L15.4 -2L0 -2Z", 0.6f);
        c.Turned(Makings.Glaze(new(232, 184, 78)), "M0 -2L9 -2L9 -9L0 -9Z", 0.8f);
        // Centred on 6 and 12 wide, the cutting block has one edge on the axis of the cheese and
        // reaches past its radius of 9, so a full quarter is taken out.
        using (c.At(0, -6, 0, 30))
            c.Block(Makings.Crumb, new(6, 0, 6), new(12, 12, 12), 0.3f, cut: true);
        foreach (var (x, y, z) in new[] { (-6f, -5f, 6.4f), (-2, -7, 8.4f), (3, -4, 8), (-4, -9, 2) })
            c.Ball(Makings.Glaze(new(196, 142, 50)), new(x, y, z), 1);
        c.Turned(Material.Glass with { Clear = 0.8f }, "M0 -2L12.4 -2C12.6 -12 10 -19 0 -19.6Z", 0.4f);
        c.Ball(Makings.Glass(new(190, 216, 222)), new(0, -21, 0), 2);
    });

    private static Sculpture FaceDown { get; } = new(c =>
    {
        // The halves are mirror images, tilted 24 to either side, and form a roof with the spine
        // as its ridge.
        foreach (var side in new[] { -1, 1 })
            using (c.At(0, -6.4f, 0, 0, 0, side * 24))
            {
                c.Block(Makings.Paper.Lit(0.1f), new(side * 8.4f, 1.2f, 0), new(16, 1.8f, 22), 0.5f);
                c.Block(new(new(36, 92, 104), Grain.Leather, 1, 0.7f, 0.2f), new(side * 8.6f, 0, 0), new(17.6f, 0.9f, 24), 0.4f);
            }
        c.Rod(new(new(30, 78, 90), Grain.Leather, 1, 0.7f, 0.2f), 1, 1, 0, new(0, -6.8f, -11.6f), new(0, -6.8f, 11.6f));
        // Lays what follows flat against the right half of the cover; it holds to the end of the
        // sculpture, so add other parts before it.
        using var cover = c.At(8.4f, -3.4f, 0, 0, -90, 0);
        LibraryFinds.Bee(c, new(0, 0, 1.2f), 0.8f);
    });
}
