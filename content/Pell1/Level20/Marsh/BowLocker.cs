/*
 * Plays the close-up of the boat's bow, where a stone knocks the hasp off a locker and the falling
 * lid bares a rope, a knife and a tin. AtBoat, called from Marsh, lays areas and loose parts over
 * the picture and scripts the knock. BowLocker builds the same spot from shapes and gives a
 * background, plus one painting for each part that moves or can be taken. The two halves must
 * agree: an object moved in Build needs its area or its clip in AtBoat looked at too.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    private void AtBoat()
    {
        var boat = ZoomShot(0, marsh.Area(MarshRoom.Boat), BowLocker.Ground);
        // These areas are plain numbers laid over the background, not taken from Build, so they
        // must be moved by hand when the bottle or the crab moves there.
        boat.Area("message in a bottle", 110, 660, 190, 130).Says("Pell_L20_Bottle");
        boat.Area("crab", 870, 640, 240, 190).Says("Pell_L20_Crab");
        // The tin is put straight into the background and is not a part of its own, so the lid
        // alone covers it. Only its area has to wait, until Shows(tin) at the end of the knock.
        var tin = boat.Area("tin", 790, 330, 72, 122).Says("Pell_L20_Tin").Hidden();
        var knocks = StepsIn(0, boat);
        var (rope, knife) = (boat.Collectable(Rope, BowLocker.Rope).Hidden(), boat.Collectable(Knife, BowLocker.Knife).Hidden());
        var lid = boat.Part(BowLocker.Lid);
        var hasp = boat.Part(BowLocker.Hasp);
        var stone = boat.Part(BowLocker.Stone).Hidden();
        // The clip squashes the lid to 0.12 of its height. With the pivot at the lower edge, where
        // the rusty hinges sit, it shrinks towards them and not towards its middle.
        lid.Object.Box!.MovePivot(new(0.5f, 0));       // it folds down
        // The stone was modelled at the moment of impact, so a shift of 0, 0 is a hit and 60, 90
        // or 70, 80 a swing back. It strikes at 0.3 and 0.85, each with its sound. The second blow
        // turns the hasp loose, and rope and knife appear at 1.3, just as the lid starts to fold,
        // so neither shows in front of a closed locker.
        knocks.Drop(Stone, BowLocker.Hasp).Says(Line(0)).Refuses("Pell_L20_NoClub", Driftwood).Plays(2, clip => clip.Show(stone).Shift(stone, 60, 90, 0, 0)
            .Shift(stone, 0, 0, 0.1f, 0.3f, Ease.InQuad).At(0.3f, Sound(MarshSounds.Knock).Play).Shift(stone, 70, 80, 0.3f, 0.6f).Shift(stone, 0, 0, 0.7f, 0.85f, Ease.InQuad).At(0.85f, Sound(HouseSounds.MetalClang).Play)
            .Turn(hasp, 74, 0.85f, 1.1f).Shift(hasp, 30, -420, 0.9f, 1.4f, Ease.InQuad).Vanish(hasp, 1.2f, 1.4f).Vanish(stone, 1, 1.2f).Show(rope, 1.3f).Show(knife, 1.3f)
            .Scale(lid, new Vector2(1.04f, 0.12f), 1.3f, 1.8f, Ease.InQuad).Vanish(lid, 1.74f, 1.95f).At(1.8f, Sound(MarshSounds.Thud).Play)).Shows(tin);
    }
}

/// <summary>The locker in the bow. All else in this boat is wet.</summary>
internal sealed class BowLocker() : MarshView(640, 420, centimetre: 9.6f, above: 16, far: 190)
{
    /// <summary>
    /// Height of the floor; y grows downwards here. The boards are centred at Floor + 3 and 4
    /// thick, so their top is at Floor + 1, which is 35.
    /// </summary>
    private const float Floor = 34;

    /// <summary>
    /// Must stay above the paintings: static initialisers run in the order of the text, and each
    /// painting below calls View.
    /// </summary>
    private static readonly BowLocker View = new();
    public static Painting Ground { get; } = View.Background("bow-locker");
    /// <summary>
    /// The names given to Part return in Build as the names given to set.Apart; rename both
    /// together.
    /// </summary>
    public static Painting Lid { get; } = View.Part("bow-locker-lid");
    public static Painting Hasp { get; } = View.Part("rusty-hasp");
    public static Painting Stone { get; } = View.Part("stone-knocks");
    public static Painting Rope { get; } = View.Part("rope-on-the-cushion");
    public static Painting Knife { get; } = View.Part("knife-on-the-cushion");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            var (cream, plank, hull) = (MarshClay.Cream with { Carved = 1 }, MarshClay.Plank with { Carved = 1 }, MarshClay.Hull with { Strength = 0.1f });
            // bulkhead and locker
            c.Block(cream, new(0, -2, -14), new(112, 74, 5), 1.2f);
            // Cuts the doorway: 9 deep against a bulkhead of 5, so it goes right through.
            c.Block(Makings.Dark, new(0, 0, -14), new(70, 48, 9), 3, cut: true);
            c.Block(plank.Lit(-0.34f), new(0, 2, -52), new(78, 56, 3), 1);
            foreach (var side in AnimalParts.Sides)
                c.Block(plank.Lit(-0.2f), new(side * 37, 2, -33), new(3, 56, 36), 1);
            c.Block(plank.Lit(-0.06f), new(0, 25, -33), new(76, 3, 38), 1);
            // deck, and the stem behind it
            using (c.At(0, -38, -15, 0, -82))
                for (var i = 0; i < 6; i++)
                    c.Block(cream.Lit(i % 2 * 0.06f - 0.04f), new(0, -6 - i * 11.8f, 0), new(112 - i * 17, 11.4f, 4), 1);
            c.Rod(cream, 5, 4.4f, 0, new(0, -34, -88), new(0, -64, -94));
            // her sides
            foreach (var side in AnimalParts.Sides)
            {
                // Strakes 0 to 10 are hull, 11 and 12 the cream rail. The fourth argument is 0 on
                // the first strake of each colour and 0.5 on the others.
                for (var i = 0; i < 13; i++)        // narrow strakes
                    c.Bend(i > 10 ? MarshClay.Cream : hull.Lit(i % 2 * 0.1f - 0.08f), 3.4f, 3.7f, i is 0 or 11 ? 0 : 0.5f, new(side, -40 - i * 0.2f, -92), new(side * (39 + i * 0.7f), 32 - i * 6.4f, -26), new(side * (55 + i * 1.1f), 36 - i * 6.4f, 14), new(side * (63 + i * 1.3f), 38 - i * 6.4f, 50));
            }
            for (var i = 0; i < 7; i++)
                c.Block(plank.Lit(i % 2 * 0.08f - 0.1f), new(i * 17 - 51, Floor + 3, 20), new(16.6f, 4, 66), 1);
            c.Ball(new Material(new(120, 150, 180), Grain.None, 1, 0, 1), new(-14, Floor + 1, 26), new Vector3(36, 1.4f, 14));
            // a dry cushion
            c.Block(Cloth(new(222, 206, 170)), new(-1, 19, -30), new(62, 9, 27), 4);
            // The stripes are 0.4 higher and deeper than the cushion, so they stand 0.2 proud and
            // don't lie flush with it.
            for (var i = 0; i < 4; i++)
                c.Block(Cloth(new(214, 88, 84)), new(-22 + i * 14, 19, -30), new(4, 9.4f, 27.4f), 3.8f);
        });
        set.Put(Finds.Crab, 34, Floor + 1, 24, -30, scale: 0.8f);
        set.Put(Finds.BottlePost, -44, Floor - 1, 10, 40, scale: 0.7f);
        // The cushion is centred at 19 and 9 high, so its top is at 14.5. Tin, rope and knife are
        // set within 0.1 of that.
        set.Put(Finds.Tin, 26, 14.4f, -42, 20, scale: 0.8f);
        set.Apart("rope-on-the-cushion", MarshFinds.Rope, -15, 14.6f, -28, 8, scale: 0.9f);
        set.Apart("knife-on-the-cushion", Kit.Set.Lying(MarshFinds.Knife, 62), 14, 14.4f, -22, scale: 0.9f);
        set.Apart("bow-locker-lid", new(c =>
        {
            // Five boards at 14.6 apart make a lid 72.7 wide and 52 high, enough to cover the
            // opening of 70 by 48.
            for (var i = 0; i < 5; i++)
                c.Block(MarshClay.Hull.Lit(i % 2 * 0.07f + 0.06f), new(i * 14.6f - 29.2f, 0, 0), new(14.3f, 52, 4), 1);
            foreach (var y in new[] { -17f, 17 })
                c.Block(MarshClay.Cream, new(0, y, 2.6f), new(70, 6, 2.4f), 1);
            c.Sign(MarshClay.Cream, "anchor", new(0, 2, 2), 18, 0.8f);
            foreach (var side in AnimalParts.Sides)
                c.Block(MarshClay.Rust, new(side * 24, 26, 3), new(10, 7, 3), 1);
        }), 0, 0, -9);
        // Set at -21, the plate reaches from -36.5 to -19.5 and so bridges the lid's upper edge at
        // -26: it holds lid and bulkhead together.
        set.Apart("rusty-hasp", new(c =>
        {
            c.Block(MarshClay.Rust, new(0, -7, 0), new(9, 17, 2.4f), 1.2f);
            c.Ring(MarshClay.Rust.Lit(-0.1f), new(0, 2, 2), 3.6f, 1.3f);
            c.Block(MarshClay.Rust.Lit(-0.06f), new(0, 9, 2.6f), new(15, 12, 6), 2.6f);
            c.Ball(Makings.Dark, new(0, 9, 5.6f), new Vector3(1.5f, 2.4f, 0.6f));
            for (var i = 0; i < 6; i++)
                c.Ball(MarshClay.Rust.Lit(0.24f), new(MathF.Sin(i * 2.4f) * 6, 8 + MathF.Cos(i * 2.4f) * 4, 5.4f), new Vector3(1.4f, 1, 0.6f));
        }), 0, -21, -4);
        set.Apart("stone-knocks", MarshFinds.Stone, 14, -6, 10, 20, scale: 1.1f);
    }
}
