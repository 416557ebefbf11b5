/*
 * Paints the kitchen in which the feed puzzles take place, and offers its pieces and touch areas
 * to the scene. Furnish lights the room, lays floor, ceiling and walls, then sets the furniture by
 * position and depth; whatever can change during play is set apart under a name, and a painting
 * above asks for it by that name. Many of the models belong to the close-up views, so that room
 * and close-up show the same thing. Those views also call Behind, to get a blurred piece of this
 * room as their backdrop.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>Breakfast for four hundred. A forest of pails and ladles hangs over a mixer that would rather be a ship, and somebody has walked through the flour.</summary>
internal sealed class FeedKitchen : Room
{
    /// <summary>
    /// Shared by things that belong together: MixerAt places the mixer and the lamp above it,
    /// CounterTop the aquarium and what hangs over the counter beside it.
    /// </summary>
    private const float MixerAt = 880, CounterTop = 548;

    /// <summary>The open door, on the left wall.</summary>
    private static readonly SKRect Outside = new(40, 260, 250, 738);

    /// <summary>
    /// Has to stand above the paintings: static initialisers run in the order of the text, and View
    /// would be null if they came first.
    /// </summary>
    private static readonly FeedKitchen View = new();
    public static Painting Ground { get; } = View.Background("feed-kitchen");
    public static Painting TiedApron { get; } = View.Part("apron-is-tied");
    public static Painting FridgeOpen { get; } = View.Part("fridge-stands-open");
    public static Painting CupboardShut { get; } = View.Part("cupboard-shut");
    public static Painting CupboardOpen { get; } = View.Part("cupboard-open");
    public static Painting FullBottle { get; } = View.Part("full-bottle-in-the-crate");
    public static Painting Egg { get; } = View.Part("egg-under-its-lamp");

    /// <summary>Somebody has heard the word breakfast.</summary>
    public static Painting Chick { get; } = View.Part("chick-under-the-lamp");

    /// <summary>And some have smelt it.</summary>
    public static Painting Guests { get; } = View.Part("guests-at-the-door");

    /// <summary>Where they are to be touched. Their shadows reach farther.</summary>
    public static readonly SKRectI
        Apron = SKRectI.Create(293, 281, 136, 227), Fridge = SKRectI.Create(446, 396, 230, 360), Bowls = SKRectI.Create(458, 300, 250, 76), Cupboard = SKRectI.Create(1140, 226, 195, 128),
        Mixer = SKRectI.Create(680, 393, 368, 425), Aquarium = SKRectI.Create(1052, 424, 210, 134), Crate = SKRectI.Create(1092, 690, 180, 144), Flour = SKRectI.Create(830, 845, 400, 100),
        Computer = SKRectI.Create(1336, 396, 224, 200);

    /// <summary>
    /// The point is the spot in the room that the close-up looks at: the fridge passes 566, 560,
    /// which is inside its touch area of 446 to 676 by 396 to 756. The violet tint goes on after
    /// the blur, over the full close-up, so that the backdrop stays behind the set.
    /// </summary>
    public static void Behind(Painter p, float x, float y, float nearer = 2.6f)
    {
        p.BlurredAround(Ground, x, y, nearer);
        p.Recede(new SKRect(0, 0, CloseUp.Width, CloseUp.Height), new SKColor(92, 48, 74), 0.28f);
    }

    /// <summary>
    /// Outside ends at 738 as well, so the open door reaches down to this floor, and it lies wholly
    /// left of 300, on the left wall.
    /// </summary>
    protected override Stage Stage { get; } = new(Left: 300, Ceiling: 24, Right: 1776, Floor: 738) { Eye = new SKPoint(960, 430) };

    protected override Finish Finish { get; } = new(new SKColor(84, 34, 70), Contrast: 0.2f, Bloom: 0.5f, Corners: 0.48f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(150, 134, 150), new(140, 130, 158));
        s.Lamp(MixerAt, 180, 240, new(255, 222, 164), 1.4f, reach: 560, size: 60);
        s.Lamp(820, 260, 900, new(255, 232, 206), 0.8f, reach: 700, size: 160);
        // This lamp and the next belong to things, the warm one to the egg case at 1630 and the
        // blue one to the aquarium at 1140. They have to move along with them.
        s.Lamp(1630, 470, 150, new(255, 150, 66), 1.3f, reach: 330, size: 40);
        s.Lamp(1136, 480, 130, new(90, 176, 255), 1, reach: 280, size: 90);
        s.Lamp(1010, 470, 560, new(255, 196, 120), 1, reach: 460, size: 70);          // on what has been spilt
        s.Lamp(560, 520, 900, new(255, 196, 130), 0.7f, reach: 360, size: 70);

        s.Floor((p, r) => p.Blocks(r, Material.Tile.Of(new(98, 116, 144)), 92, 92, 4, shift: 0));
        s.Ceiling((p, r) => p.Planks(r, Material.Painted.Of(new(150, 92, 62)), 110));
        s.Walls((p, r) =>
        {
            p.Shape(r, Material.Plaster.Of(new(224, 188, 118)), depth: 0.4f);
            // Each layer covers the one before it. The tiles begin at 420 and the red band runs
            // from 404 to 424, so it hides the seam between plaster and tiles.
            p.Blocks(new SKRect(r.Left, 420, r.Right, r.Bottom), Material.Tile.Of(new(220, 214, 204)), 56, 40, 4);
            p.Blocks(new SKRect(r.Left, 404, r.Right, 424), Material.Tile.Of(new(204, 72, 54)), 56, 20, 3);
        });
        s.InAir(p =>      // the evening comes in as far as the refrigerator
        {
            using var evening = Paths.Polygon(new(292, 752), new(168, 806), new(560, 930), new(760, 800));
            p.SoftFill(evening, new SKColor(246, 132, 190).Fade(0.34f), 10);
        });
        WayOut(s);
        // WayOut has painted the doorway already, and the guests come over it. Clipping to the
        // same opening cuts off what of them would reach past the frame, and the elephant, painted
        // last, stands in front.
        s.Apart("guests-at-the-door", () => s.LeftWall((p, _) =>
        {
            using var opening = Paths.Box(Outside, 4);
            using (p.Inside(opening))
            {
                p.PutAt(Giraffe.Reaching(new(26, -186, 74), 24, 14, isContent: true).Seen(16, 0), 126, 770, 2.1f, Footing.Free);
                p.PutAt(Elephant.In(Elephant.Waiting, ElephantsPool.Bracelet).Seen(30, 4), 110, 736, 2.3f, Footing.Free);
            }
        }));
        s.PutIn(KitchenClay.Counter(9), 1010, s.Stage.Floor, 60);
        s.PutIn(KitchenClay.HookRail, 372, 286, 6, hangs: true);
        s.PutIn(new(c => c.Cloths(0, 0, 0, 1)), 368, 288, 12, 2.3f, hangs: true);
        // Same place, size and depth as the loose cloth above, so that the tied apron covers it.
        s.Apart("apron-is-tied", () => s.PutIn(KitchenClay.Apron, 368, 288, 12, 2.3f, hangs: true));
        s.Furnish(FridgeView.InTheRoom, 588, 70, 0, 2.1f);
        // Furnish takes x, depth, turn and scale and stands a thing on the floor; PutIn takes x,
        // height, depth, scale and turn. Both lines thus put the fridge at 588, 70 deep and 2.1
        // large, and the open one covers the shut one. The crate and its full bottle work the same
        // way.
        s.Apart("fridge-stands-open", () => s.PutIn(FridgeView.OpenInTheRoom, 588, s.Stage.Floor, 70, 2.1f));
        s.PutIn(BowlShelf.InTheRoom, 588, 356, 24, 2.2f, hangs: true);
        s.PutIn(SpoonCupboard.Inside, 1226, 300, 34, 1.9f, hangs: true);
        s.Apart("cupboard-shut", () => s.PutIn(SpoonCupboard.DoorsThat(open: 0), 1226, 300, 34, 1.9f, hangs: true));
        s.Apart("cupboard-open", () => s.PutIn(SpoonCupboard.DoorsThat(open: 1), 1226, 300, 34, 1.9f, hangs: true));
        s.PutIn(KitchenClay.Spoons, 1560, 150, 10, 2.3f, hangs: true);
        s.PutIn(KitchenClay.Aquarium, 1140, CounterTop, 64, 2.5f);
        s.PutIn(KitchenClay.NotBreakfast, 1212, CounterTop - 24, 112, 2.6f, hangs: true);
        s.Furnish(FlourOnTheFloor.Drift, 1010, 520, 0, 2.2f);
        // The close-up puts the bag at -46, -26 from the middle of the drift, with a turn of -24.
        // Here the offsets are multiplied by the drift's scale of 2.2, which gives 908.8 and
        // 462.8.
        s.Furnish(FlourOnTheFloor.Bag, 1010 - 46 * 2.2f, 520 - 26 * 2.2f, -24, 2.2f);
        s.Furnish(KitchenClay.FlourBarrel, 1392, 150, 0, 2.5f);
        // It stands on the barrel: 70 of the barrel's units at its scale of 2.5 are 175, so 738 -
        // 175 = 563.
        s.PutIn(KitchenClay.Computer, 1392, s.Stage.Floor - 70 * 2.5f, 150, 3.1f, -8);
        s.Furnish(KitchenClay.EggCase, 1630, 110, 0, 2.7f);
        // The egg lies 60.6 of the case's units above the floor, at 738 - 163.6 = 574.4. The chick
        // below uses the same point and must move with it.
        s.Apart("egg-under-its-lamp", () => s.PutIn(KitchenClay.TheEgg, 1630, s.Stage.Floor - 60.6f * 2.7f, 110, 2.7f));
        s.Apart("chick-under-the-lamp", () => s.PutIn(Finds.Egg, 1630, s.Stage.Floor - 60.6f * 2.7f, 110, 3.5f, -16));
        s.Furnish(ShipMixer.Body, MixerAt, 230, 0, 2.9f);
        s.PutIn(KitchenClay.Forest, 900, 176, 230, 2, hangs: true);
        s.Furnish(WaterCrate.InTheRoom, 1140, 300, -14, 2.4f);
        s.Apart("full-bottle-in-the-crate", () => s.PutIn(WaterCrate.FullOneInTheRoom, 1140, s.Stage.Floor, 300, 2.4f, -14));
        s.Furnish(KitchenClay.FeedSacks, 606, 800, 20, 2.1f);
        s.Motes(new SKRect(340, 120, 1700, 900), 40, new(255, 226, 170));
    }

    /// <summary>The square, violet, with its paper lanterns. The giraffe has smelt something.</summary>
    private static void WayOut(Scenery s) => s.LeftWall((p, _) =>
    {
        var r = Outside;
        p.Plate(r.Shrink(-18), Material.Painted.Of(new(62, 116, 176)), 8, 5);
        using var opening = Paths.Box(r, 4);
        p.Blend(opening, new(0, r.Top), new(0, r.Bottom), new(118, 86, 170), new(226, 122, 158), new(150, 92, 142));
        // The lanterns hang as on a slack string: the outer two at 330 - 24 = 306, the inner two
        // lower, at 330 - 8 = 322.
        using (p.Inside(opening))
            foreach (var (i, color) in new SKColor[] { new(255, 206, 110), new(255, 132, 110), new(150, 226, 170), new(255, 226, 150) }.Index())
                p.SoftFill(Paths.Circle(70 + i * 48, 330 + MathF.Abs(i - 1.5f) * -16, 15), color, 3);
        p.Shining(opening, 0.6f);
        // What is put off may use r, but not opening, which is disposed when this lambda ends.
        p.Later(q => q.Glow(r.MidX, r.MidY, 200, new(226, 130, 180), 0.14f));
    });
}
