/*
 * Runs the close look at three nesting dolls: one click opens the largest, which holds an iron
 * key, and the two smaller ones only shake when tapped. DollPanel builds the open and the shut
 * state into one sculpture, then paints single parts of it as separate pictures. The scene method
 * changes state by showing and hiding those pictures.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_1;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void DollWithKey()
    {
        var doll = Container(1, NestingDoll, DollPanel.Ground);
        doll.Part(DollPanel.Bottom);
        TapDecoration<TapandPlay_1>(doll.Part(DollPanel.Middle).Says("Pell_L1_MiddleDoll"), ShakeEffect.Shakeposition, HouseSounds.DrawerShut);
        TapDecoration<TapandPlay_1>(doll.Part(DollPanel.Small).Says("Pell_L1_SmallDoll"), ShakeEffect.Shakeposition, HouseSounds.DrawerShut);
        var key = Empties(NestingDoll, doll.Collectable(IronKey, DollPanel.Key).Hidden());
        var upperHalf = doll.Part(DollPanel.TopAside).Hidden();
        var shut = doll.Part(DollPanel.Shut);
        // The lower half needs no step of its own: it is in the view from the start, covered by
        // the shut doll, and comes to light when that vanishes.
        StepsIn(5, doll).Click(shut).Sounds(HouseSounds.DrawerShut)
            .Plays(0.5f, clip => clip.Show(key).Vanish(shut).Appear(upperHalf));
    }
}

/// <summary>The three nesting dolls. The largest can be opened.</summary>
internal sealed class DollPanel : ItemPanel
{
    /// <summary>
    /// Numbers of the parts in Dolls, in the order they are put there, counting from 0. Move, add
    /// or drop a Put and these must follow, or the pictures show the wrong parts.
    /// </summary>
    private const int Second = 0, Third = 1, LowerHalf = 2, IronKey = 3, Lid = 4, Closed = 5;
    /// <summary>
    /// Shared by the open lower half and the shut doll, so that the largest doesn't jump sideways
    /// when it opens.
    /// </summary>
    private const float Large = -7;

    /// <summary>
    /// A whole doll in the colours of the shut one, with what lies below the cut taken away. Up is
    /// negative here, so the part from -9 to the head remains.
    /// </summary>
    private static readonly Sculpture UpperHalf = new(c =>
    {
        Doll(c, 0, 0, 1, Makings.Teal, Makings.Mustard);
        c.CutBelow(-9);
    });

    private static readonly Sculpture Dolls = new Sculpture(c =>
    {
        c.Put(new(second => Doll(second, 3.4f, 2, 0.72f, Makings.Plum, Makings.Sky)));
        c.Put(new(third => Doll(third, 10.4f, 4, 0.46f, Makings.Apricot, Makings.Teal)));
        using (c.At(Large, 0, 0))
        {
            c.Put(new(half =>
            {
                var dress = Makings.Glaze(Makings.Mustard);
                half.Turned(dress, "M0 0L4 0C6.4 -2 6 -8 4.6 -9.4L0 -9.4Z", 0.3f);
                // Hollows the half out. The cut starts at -2, which leaves a floor, and ends at
                // -10, past the rim at -9.4, so the top is open.
                half.Turned(dress.Lit(-0.3f), "M0 -2L3.4 -2C5.4 -3 5 -8 3.9 -10L0 -10Z", 0.2f, cut: true);
                half.Blossom(Makings.Glaze(Makings.Cream), Makings.Glaze(Makings.Mustard), new(0, -4.8f, 5.6f), 2.7f);
            }));
            // Still inside the shift to Large, so the key stands at -7 - 0.6 = -7.6 across, with
            // its middle a little under the rim.
            using (c.At(-0.6f, -8, 0.4f, 0, 0, 66, 0.42f))
                c.Put(HouseFinds.IronKey);
        }
        // The inner shift acts first: it brings height -13.5, near the face, to the origin, so the
        // half is rolled about its own middle and not about the missing foot.
        using (c.At(-19.8f, -4.8f, 7, 0, 0, -78))
        using (c.At(0, 13.5f, 0))
            c.Put(UpperHalf);
        c.Put(new(shut => Doll(shut, Large, 0, 1, Makings.Teal, Makings.Mustard)));
    }).Seen(0, 16);

    private static readonly DollPanel View = new();
    public static Painting Ground { get; } = View.Background("doll-panel");
    /// <summary>The lower half of the largest.</summary>
    public static Painting Bottom { get; } = View.Part("doll-panel-bottom");
    public static Painting Middle { get; } = View.Part("doll-panel-middle");
    public static Painting Small { get; } = View.Part("doll-panel-small");
    /// <summary>The iron key in it.</summary>
    public static Painting Key { get; } = View.Part("doll-panel-key");
    /// <summary>The doll, shut: it covers its lower half.</summary>
    public static Painting Shut { get; } = View.Part("doll-panel-shut");
    /// <summary>The upper half, beside it.</summary>
    public static Painting TopAside { get; } = View.Part("doll-panel-top-aside");

    /// <summary>The edge of her shawl lies over her hair.</summary>
    private static void Doll(Clay c, float x, float z, float scale, SKColor shawl, SKColor dress)
    {
        Finds.Nested(c, x, z, scale, shawl, dress);
        // The ring needs the doll's place and size too: at scale 0.72 its height of -13.9 becomes
        // about -10.
        using (c.At(x, 0, z, scale: scale))
            c.Ring(Makings.Glaze(shawl.Lit(0.06f)), new(0, -13.9f, 3.8f), 3, 0.62f);
    }

    protected override void Table(Painter p) => TableTops.Attic(p);

    protected override void Arrange(Scenery s)
    {
        Put("doll-panel-bottom", Dolls.Without(Second, Third, IronKey, Lid, Closed), Footing.Standing);
        Put("doll-panel-middle", Dolls.Without(Third, LowerHalf, IronKey, Lid, Closed), Footing.Standing);
        Put("doll-panel-small", Dolls.Without(Second, LowerHalf, IronKey, Lid, Closed), Footing.Standing);
        Put("doll-panel-key", Dolls.Without(Lid, Closed).Only(IronKey));
        Put("doll-panel-top-aside", Dolls.Without(Closed).Only(Lid), Footing.Lying);
        // Parts keep their numbers after Without: Closed is still 5 here, though 2, 3 and 4 are
        // gone.
        Put("doll-panel-shut", Dolls.Without(LowerHalf, IronKey, Lid).Only(Closed));

        // One place and one scale for the whole set, so the pictures fit over each other.
        void Put(string name, Sculpture seen, Footing footing = Footing.Free) => s.Apart(name, p => p.PutAt(seen, 780, 720, 31, footing));
    }
}
