/*
 * Furnishes a garden at night before a house front. Furnish works from the back forwards: sky,
 * ground, house, the plants at its wall, then grass and blurred leaves close to the eye. Stage
 * reaches far past the 1920 by 1080 picture on the left, on the right and above, which keeps its
 * walls out of view. House and Leaf are shared so that the parts stay in line and in colour.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Samples;

/// <summary>Outdoors: a house front at night, plants near and far. The stage is so wide that no wall is seen.</summary>
internal sealed class GardenRoom : Room
{
    private static readonly SKColor Leaf = new(80, 126, 62);
    private static readonly SKRect House = new(640, 250, 1620, 760);

    protected override Stage Stage { get; } = new(Left: -700, Ceiling: -600, Right: 2620, Floor: 760) { Eye = new SKPoint(960, 480) };

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(142, 146, 188), new(112, 118, 152));
        s.Lamp(1130, 480, 260, new(255, 196, 110), 1.2f, reach: 460, size: 60);
        s.OnBack(p =>
        {
            // Later paint covers earlier paint, so the tree crowns come after the stars and the
            // moon.
            var sky = SKRect.Create(1920, 1080);
            using var whole = Paths.Box(sky);
            p.Blend(sky, new(20, 26, 74), new(58, 60, 128), new(146, 106, 150), new(226, 150, 130), new(90, 70, 100));
            p.Stars(sky, 200, p.Dice(sky));
            p.Moon(330, 170, 36, new(196, 190, 255));
            p.Crowns(0, 1920, 790, 300, new(60, 52, 96), p.Dice(sky));
            p.Shining(whole, 0.85f);
        });
        s.On(s.Stage.FloorPlane, new SKRect(-700, 0, 2620, 900), p =>
        {
            p.Shape(new SKRect(-700, 0, 2620, 900), new Material(new(84, 116, 66), Grain.Stone, 1.6f));
            // The path runs from 1010 to 1250, so its middle is 1130, the same as the door's and
            // the lamp's. Move the three together.
            p.Blocks(new SKRect(1010, 0, 1250, 900), Material.Granite, 118, 84, 10, 0.5f, 0.2f, 26);
        });
        s.Add(new Box(House, 60, 60, Material.Linen)
        {
            OnFront = p =>
            {
                // The front is painted in room coordinates, not from a corner of the box, so House
                // can be used again and the door ends at the floor, 760.
                p.Planks(House, Material.Painted.Of(new(164, 172, 176)), 26);
                p.Door(new SKRect(1060, 450, 1200, 760), Material.Mahogany, rise: 60, panels: 2);
            },
        });
        s.On(s.Stage.Facing(80), new SKRect(580, 240, 1760, 860), p =>
        {
            // The two ovals overlap between 780 and 850 and go into one path, so they are filled
            // as a single bush.
            using (var bushes = Paths.Make(b => { b.AddOval(Paths.Rect(650, 660, 200, 130)); b.AddOval(Paths.Rect(780, 640, 210, 150)); }))
                p.Foliage(bushes, Leaf, 13, blossom: new SKColor(214, 120, 170));
            // The outline runs a little past the house, to 1630 at the side and 770 at the foot,
            // and so covers its corner.
            using (var ivy = Paths.Parse("M1500 770C1490 640 1530 560 1510 470C1500 380 1550 300 1630 250L1630 770Z"))
                p.Foliage(ivy, Leaf.Lit(-0.08f), 13);
            p.Vine(1290, 256, 210, Leaf);
        });
        s.PottedPlant(970, 200, 140, Leaf);
        s.On(s.Stage.Facing(300), new SKRect(200, 700, 1000, 900), p => p.Grass(new SKRect(300, 740, 900, 860), 34, Leaf, 90));
        // The layer is added inside the callback, so the blur applies to these two fans and not to
        // the grass before them.
        s.OutOfFocus(3, () => s.On(s.Stage.Facing(700), new SKRect(300, 400, 1700, 900), p =>
        {
            p.Fan(520, 800, 220, Leaf.Lit(-0.1f), isNotched: true);
            p.Fan(1400, 800, 200, Leaf.Lit(-0.1f));
        }));
    }
}
