/*
 * Runs the close-up of the hat shelf, where a click on the hat moves it to the bust and uncovers a
 * burner. AtHatShelf wires the talk, the click and the little animation, and hands the three parts
 * that change to the room as well. HatShelf builds the scene they are cut from. Its Listener and
 * Photograph are used again by LabFurniture for the small shelf in the room, so a change to either
 * shows in both.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level16;

public sealed partial class Level16Scene
{
    private void AtHatShelf()
    {
        var shelf = ZoomShot(34, laboratory.Area("shelf", 452, 410, 206, 112), HatShelf.Ground);
        shelf.Area(HatShelf.Compass).Says("Pell_L16_Compass");
        shelf.Area(HatShelf.Portrait).Says("Pell_L16_Portrait");
        var lift = StepsIn(0, shelf);
        var burner = shelf.Collectable(Burner, HatShelf.BurnerUnderTheHat).Hidden();
        var (hat, aside) = (shelf.Part(HatShelf.HatOnTheShelf), shelf.Part(HatShelf.HatOnTheBust).Hidden());
        // The burner is shown first, while the hat still stands over it at the same place. The old
        // hat goes from 0.25 to 0.5 and the new one comes from 0.35 to 0.7, so between 0.35 and
        // 0.5 they overlap and there is no moment without a hat.
        lift.Click(hat).Sounds(HouseSounds.Cloth).Plays(0.8f, clip => clip.Show(burner).Shift(hat, -60, -150, until: 0.4f).Vanish(hat, 0.25f, 0.5f).Appear(aside, 0.35f, 0.7f));
        // The shelf in LabFurniture has only the bust, the books and the portrait on it. Hat and
        // burner reach the room through this call, with their state.
        laboratory.FromAfar(464, 371, width: 188, burner, hat, aside);
    }
}

/// <summary>A hat keeps the place for whoever comes back.</summary>
internal sealed class HatShelf() : SmallSet(LabLight.Cabin, centimetre: 13, above: 9, far: 170)
{
    /// <summary>
    /// The height things stand at; y falls going up. LabFurniture has its own board at 0 and makes
    /// up the difference with a fixed -17 for the photograph, so the two numbers belong together.
    /// </summary>
    private const float Board = 17;

    private static readonly HatShelf View = new();
    public static Painting Ground { get; } = View.Background("hat-shelf");
    public static Painting Compass { get; } = View.Detail("compass-on-the-shelf");
    public static Painting Portrait { get; } = View.Detail("portrait-on-the-shelf");
    public static Painting BurnerUnderTheHat { get; } = View.Part("burner-under-the-hat");
    public static Painting HatOnTheShelf { get; } = View.Part("hat-on-the-shelf");
    public static Painting HatOnTheBust { get; } = View.Part("hat-on-the-bust");

    protected override void Behind(Painter p) => LaboratoryRoom.Behind(p, 545, 450);

    protected override void Build(Set set)
    {
        set.Wall(LabFurniture.Wood, 0, Board, -17, 130, 90, 1);
        set.Boards(LabFurniture.Wood.Lit(0.06f), 0, Board, 0, 112, 32, 3, 3);
        set.Shape(c =>
        {
            foreach (var x in new[] { -40f, 40 })
                c.Bend(Material.Brass, 1.2f, 1.2f, 0, new(x, Board + 4, 13), new(x, Board + 13, 6), new(x, Board + 18, -14));
        });
        set.Put(Listener, -31, Board, 0, 12);
        set.Put(Finds.Books, 33, Board, -3, -78);
        set.Named("compass-on-the-shelf", Finds.Compass, 25, Board, 12, 10, scale: 0.7f);
        set.Put(LabFurniture.Necked(new(64, 166, 206), 0.9f, 8), 44, Board, 6);
        set.Named("portrait-on-the-shelf", new(Photograph), 0, 0, 0);
        set.Apart("burner-under-the-hat", LabFinds.Burner, 4, Board, 0, 20, scale: 1.1f);
        set.Apart("hat-on-the-shelf", LabFurniture.Hat, 4, Board, 0, scale: 1.25f);
        // Same x as the bust. The head has its middle at -17 and reaches 9.4 higher, to -26.4, so
        // a hat at -21 comes down over the crown instead of resting on its tip.
        set.Apart("hat-on-the-bust", LabFurniture.Hat, -31, Board - 21, 0, 14, 4, -6, 0.9f);
    }

    /// <summary>The gentleman has no name, but he is a good listener.</summary>
    public static Sculpture Listener { get; } = new(c =>
    {
        var plaster = new Material(new(214, 206, 192), Grain.Plaster, 1, 0.4f);
        Material coat = Makings.Cloth(new(52, 84, 132)), collar = Makings.Cloth(new(238, 230, 212));
        c.Turned(coat, "M0 0L10 0L9.4 -3L5 -6L0 -6Z", 0.8f);
        c.Rod(plaster, 3.2f, 3.2f, 0, new(0, -5, 0), new(0, -10, 0));
        c.Turned(collar, "M0 -5L5 -5L4.4 -8L0 -8Z", 0.5f);
        c.Bow(Makings.Cloth(new(206, 62, 54)), new(0, -6, 5), 4);
        c.Ball(plaster, new(0, -17, 0), new Vector3(7.4f, 9.4f, 7.6f), join: 2);
        c.Ball(plaster, new(0, -15.4f, 7.6f), new Vector3(1.5f, 2.4f, 1.8f), join: 1.4f);
        c.Bend(new(new(96, 72, 58), Grain.Cloth), 1.1f, 0.4f, 0, new(0, -12.6f, 8), new(3, -12.2f, 7.6f), new(6, -13.6f, 5.4f));
        c.Bend(new(new(96, 72, 58), Grain.Cloth), 1.1f, 0.4f, 0, new(0, -12.6f, 8), new(-3, -12.2f, 7.6f), new(-6, -13.6f, 5.4f));
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(Makings.Dark, new(side * 2.8f, -18, 6.9f), 0.7f);
            c.Ball(plaster, new(side * 7.8f, -16, 0), new Vector3(1.7f, 2.8f, 2));
            c.Ball(plaster.Lit(-0.2f), new(side * 8.6f, -16, 1), new Vector3(0.9f, 1.6f, 1.2f));
        }
    });

    /// <summary>How he remembers her. She has grown since.</summary>
    public static void Photograph(Clay c)
    {
        // Measured from the wall, not from the board, so the portrait hangs and does not stand.
        // The place holds until the method ends.
        using var frame = c.At(8, -17, -15.4f, roll: 2);
        c.Block(Material.Brass, default, new(23, 27, 2), 1);
        c.Block(new(new(146, 184, 180), Grain.Paper, 1, 0.4f), new(0, 0, 1), new(18.6f, 22.6f, 1), 0.3f);
        c.Rod(Material.Brass, 0.3f, 0.3f, 0, new(-6, -13, 0), new(0, -19, 0), new(6, -13, 0));
        Material hair = new(new(134, 66, 40), Grain.Wood), skin = new(new(240, 196, 160), Grain.None), coat = new(new(222, 160, 70), Grain.Cloth);
        c.Ball(coat, new(0, 10, 1), new Vector3(7.4f, 8, 2));
        // Cuts off the coat from 11.4 downwards, just where the paper ends (11.3); the ball alone
        // would reach to 18, over the frame. It comes before hair and face.
        c.Block(Material.Brass, new(0, 16.4f, 1), new(20, 10, 6), 0.4f, cut: true);
        c.Ball(hair, new(0, -3.4f, 1.4f), new Vector3(5.8f, 5.8f, 1.8f));
        c.Ball(hair, new(0, -9.4f, 1.6f), new Vector3(2.4f, 2, 1.4f));
        c.Ball(skin, new(0, -1.9f, 2.4f), new Vector3(4.6f, 4.8f, 1.8f));
        c.Rod(new(new(200, 50, 46), Grain.Cloth), 1.3f, 1.3f, 0, new(-3.4f, 3.4f, 2.6f), new(0, 4, 3.2f), new(3.4f, 3.4f, 2.6f));
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(Makings.Dark, new(side * 1.8f, -2.4f, 4.1f), new Vector3(0.5f, 0.7f, 0.3f));
            c.Bend(hair, 1.2f, 0.7f, 0, new(side * 5, -1, 2), new(side * 5.8f, 3, 2.2f), new(side * 5.2f, 7, 2.6f));
        }
        // A larger y is lower, so the middle point at 0.8 makes it a smile. The face ends at 2.4 +
        // 1.8 = 4.2, which is the z used here.
        c.Bend(Makings.Dark, 0.25f, 0.25f, 0, new(-1.4f, 0, 4.2f), new(0, 0.8f, 4.2f), new(1.4f, 0, 4.2f));
    }
}
