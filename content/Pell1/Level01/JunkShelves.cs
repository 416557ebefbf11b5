/*
 * Furnishes the inside of a cupboard as a room: plank walls and floor first, then eight things,
 * each set apart under its own name so that it is a picture of its own.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The inside of the junk cupboard: three deep shelves by lamplight, and eight things worth finding.</summary>
internal sealed class JunkShelves : Room
{
    protected override Stage Stage { get; } = new(Left: 200, Ceiling: 100, Right: 1720, Floor: 950);

    protected override void Furnish(Scenery s)
    {
        s.Walls((p, r) => p.Planks(r, HouseMaterials.AtticWood, 90, upright: true, length: 2000));
        s.Floor((p, r) => p.Planks(r, HouseMaterials.AtticWood, 90));
        // The last number is the shelf: 380, 660 or 940, the lowest just above the floor at 950.
        // Things on one shelf need x values far enough apart.
        s.Apart("junk-glue", () => s.Stand(Items.Glue, 400, 100, 110, 380));
        s.Apart("junk-spyglass", () => s.Stand("telescope", 1400, 100, 130, 380));
        s.Apart("junk-string", () => s.Stand(Items.String, 700, 100, 80, 660));
        s.Apart("junk-paste", () => s.Stand(Items.Paste, 1100, 100, 90, 660));
        s.Apart("junk-valve-wheel", () => s.Stand(Items.ValveWheel, 1000, 100, 110, 380));
        s.Apart("junk-clay", () => s.Stand(Items.Clay, 500, 100, 80, 940));
        s.Apart("junk-tape", () => s.Stand(Items.Tape, 900, 100, 80, 940));
        s.Apart("junk-tag", () => s.Lay(Items.Tag, 1300, 100, 70, 940));
    }
}
