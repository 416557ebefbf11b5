/*
 * Builds the house front as a room with a floor and a brick wall, and keeps the shut door and two
 * positions of a dark figure apart by name.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CutScenes;

/// <summary>The front of Harrow House on a rainy night. Nobody opens.</summary>
internal sealed class FrontDoor : Room
{
    private static readonly SKRect Door = new(1060, 330, 1280, 850);

    protected override Stage Stage { get; } = new(Left: -200, Ceiling: -200, Right: 2120, Floor: 850);

    protected override void Furnish(Scenery s)
    {
        s.Floor((p, r) => p.Blocks(r, Material.Granite, 150, 110));
        s.BackWall((p, r) => p.Blocks(r, Material.Brick.Of(new(110, 96, 110)), 70, 30));
        // The dark opening belongs to the background, so it is what remains when the separate shut
        // door on the same rectangle is not shown.
        s.OnBack(p => p.Fill(Door, Tone.Shade.Lit(0.04f)));
        s.Apart("front-door-shut", () => s.OnBack(p => p.Door(Door, Material.Painted, 60)));
        s.Apart("velmira-calling", () => s.On(s.Stage.Facing(150), new SKRect(600, 380, 900, 900), p => p.Fill(Paths.Rect(700, 470, 90, 370), Tone.Shade.Lit(0.1f))));
        // From x 1110 to 1200 the figure is within the door's 1060 to 1280.
        s.Apart("velmira-entering", () => s.On(s.Stage.Facing(60), new SKRect(1000, 380, 1300, 900), p => p.Fill(Paths.Rect(1110, 480, 90, 370), Tone.Shade.Lit(0.1f))));
    }
}
