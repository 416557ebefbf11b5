/*
 * Draws and lights the garage. Stage sets its edges and the eye, and Furnish fills the Scenery
 * with lamps and a beam, then floor, ceiling, walls, door, gate, tyres and car. Gate is shared by
 * the gate itself, the moonlight and the dawn glow, so moving that one rectangle moves them
 * together. Pieces passed to Apart carry a name and a drawing of their own.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The garage of Harrow House: moonlight through the gate, one old car.</summary>
internal sealed class GarageRoom : Room
{
    private static readonly SKRect Gate = new(720, 150, 1480, 760);
    /// <summary>
    /// Must stay below Gate: static fields are set in the order they are written, and above it this
    /// would read an empty rectangle.
    /// </summary>
    private static readonly Beam Moonlight = new([.. Enumerable.Range(0, 5).Select(i => Gate.Shrink(10, 70).Cell(i, 5, 5, 14))], Vector3.Normalize(new(-0.2f, 0.7f, 0.68f)), new SKColor(190, 208, 255));

    protected override Stage Stage { get; } = new(Left: 396, Ceiling: 60, Right: 1640, Floor: 760) { Eye = new SKPoint(960, 410) };

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(112, 118, 150), new(92, 92, 116));
        s.Lamp(1100, 260, 60, new(140, 166, 240), 0.7f, reach: 420, size: 120);
        s.Lamp(300, 200, 500, new(255, 204, 140), 0.7f, reach: 500, size: 40);
        s.Beam(Moonlight);
        s.Floor((p, r) => p.Blocks(r, Material.Granite.Of(new(128, 122, 118)), 300, 240, 5, 0, 0.08f));
        s.Ceiling((p, r) => p.Planks(r, Material.Oak.Lit(-0.35f), 120, upright: true));
        s.Walls((p, r) => p.Blocks(r, Material.Brick, 62, 26, 4));
        s.On(s.Stage.LeftWall, new SKRect(0, 200, 420, 760), p => p.Door(new SKRect(40, 330, 330, 760), Material.Painted.Of(new(92, 104, 84)), panels: 2));
        s.OnBack(p =>
        {
            p.PegBoard(new SKRect(430, 190, 650, 440), Material.Oak.Lit(-0.1f));
            p.GarageGate(Gate, Material.Steel.Of(new(150, 158, 156)));
        });
        // Measured from Gate, so the glow sits at x 1100, y 330.
        s.Apart("garage-dawn", () => s.OnBack(p => p.Later(q => q.Glow(Gate.MidX, Gate.Top + 180, 300, new(255, 180, 120), 0.5f))));
        s.Apart("garage-ladder", () => s.On(s.Stage.Facing(10), new SKRect(600, 400, 760, 780), p => p.Put("ladder", 680, 740, 300, Footing.Hanging)));
        s.Apart("garage-bell", () => s.On(s.Stage.Facing(10), new SKRect(400, 100, 520, 240), p => p.Put("bell", 460, 180, 50, Footing.Hanging)));
        s.Tyres(1560, 120, 3);
        s.Stand(Cars.Saloon(new(150, 52, 44)), 1006, 160, 232);
        // Shares the car's x and is slightly larger, 238 against 232, so that it covers the car.
        // Move both together.
        s.Apart("car-cloth", () => s.Stand(Cars.UnderCloth(Material.Linen), 1006, 162, 238));
    }
}
