/*
 * Sets up the cellar in one pass of Furnish: light first, then floor, ceiling and walls, then what
 * hangs on the walls, then the things that stand in the room. Stage fixes the bounds that the
 * hard-coded coordinates below rely on, so a change there means checking them all. Whatever goes
 * through Apart carries a name, and nothing here decides which of those parts show; the rest is
 * the constant scene.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The cellar of Harrow House: a brick vault with pipes, in green-grey light.</summary>
internal sealed class CellarRoom : Room
{
    private static readonly Material Brick = HouseMaterials.CellarBrick;
    /// <summary>
    /// Shared by the shut locker on the back wall and the dark plate of "cellar-locker-open", so
    /// both move together. The padlock at 1300, 450 has its own numbers and must be moved by hand.
    /// </summary>
    private static readonly SKRect Locker = new(1130, 272, 1330, 570);

    protected override Stage Stage { get; } = new(Left: 376, Ceiling: 90, Right: 1572, Floor: 790) { Eye = new SKPoint(960, 420) };

    protected override Finish Finish { get; } = new(new SKColor(24, 56, 64), Corners: 0.4f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(128, 146, 148), new(112, 124, 130));
        // The lamp, the hook and the pendant "cellar-bulb" share x 975, and the pendant repeats
        // this colour; change them together or the light parts from its bulb.
        s.Lamp(975, 290, 260, new(255, 214, 150), 1.2f, reach: 520, size: 40);

        s.Floor((p, r) => p.Blocks(r, HouseMaterials.CellarStone, 150, 110, 5, 0.5f, 0.14f, 6));
        s.Ceiling((p, r) => p.Blocks(r, Brick.Lit(-0.3f), 64, 28, 4));
        s.Walls((p, r) => p.Blocks(r, Brick, 64, 28, 4));
        // Both side doors end at 790, the Floor of the stage, so that they meet the ground.
        s.On(s.Stage.LeftWall, new SKRect(0, 200, 420, 790), p => p.Door(new SKRect(40, 330, 330, 790), Material.Granite, rise: 60, panels: 1));
        s.On(s.Stage.RightWall, new SKRect(0, 200, 420, 790), p => p.Door(new SKRect(40, 360, 320, 790), Material.Painted.Of(new(104, 120, 94)), panels: 2));
        s.OnBack(p =>
        {
            p.Pipe(376, 150, 1572, 150, 34, Material.Copper.Lit(-0.1f));
            p.Pipe(376, 196, 1572, 196, 20, Material.Steel.Lit(-0.1f));
            p.FuseLocker(Locker, Material.Iron.Lit(0.2f));
            p.Fill(new SKRect(430, 600, 540, 710), Tone.Shade);
            p.Put(Items.Spanner, 675, 470, 120, Footing.Hanging);
        });
        s.LampHook("cellar", new SKPoint(975, 120), 190);
        s.Apart("cellar-bulb", () => s.Pendant(975, 200, 210, new(255, 214, 150)));
        s.Apart("cellar-padlock", () => s.OnBack(p => p.Put("locked", 1300, 450, 50, Footing.Hanging)));
        s.Apart("cellar-locker-open", () => s.OnBack(p => p.Plate(Locker.Shrink(20), Material.Iron.Lit(-0.3f))));
        // The jar below takes its height from boards[1], so this call must come first and return
        // at least two boards.
        var boards = s.Shelves(new SKRect(600, 520, 780, 790), 40, 40, Material.Walnut, 3);
        s.Stand("jar", 650, 30, 58, boards[1]);
        s.On(s.Stage.FloorPlane, new SKRect(1260, 200, 1440, 420), p => p.Plate(new SKRect(1290, 240, 1410, 360), Material.Iron));
        s.Apart("cellar-chain", () => s.On(s.Stage.Facing(120), new SKRect(800, 90, 900, 400), p => p.Line(850, 130, 850, 340, Material.Iron.Color, 8)));
        s.Barrel(1022, 130, 205, Material.Oak.Lit(-0.1f));
        s.WashTub(655, 150, 140);
        s.Stand(Workshop.Gramophone(Material.Mahogany, Material.Brass), 1230, 80, 170);
        s.Apart("cellar-coal-sack", () => s.Basket(490, 170, 110, Material.Linen));
        s.Stand("bucket", 520, 250, 100);
        s.Apart("cellar-bucket", () => s.Stand("bucket", 1450, 90, 80));
        s.Basket(850, 260, 190, Material.Linen.Of(new(158, 74, 66)));
        // Shares x 850 with the basket and has a depth of 261 against its 260, which keeps the dog
        // one step apart from it.
        s.Apart("biscuit-asleep", () => s.Stand(Dogs.Asleep(), 850, 261, 58, 748));
        s.Apart("biscuit-fed", () => s.Stand(Dogs.Asleep(), 1010, 330, 58));
        s.Apart("cellar-washboard", () => s.On(s.Stage.Facing(290), new SKRect(740, 660, 860, 820), p => p.Plate(new SKRect(775, 690, 835, 785), Material.Oak)));
        s.Apart("cellar-barrel-lid", () => s.On(s.Stage.Facing(290), new SKRect(840, 660, 1000, 820), p => p.Plate(new SKRect(880, 700, 960, 785), Material.Oak, 40)));
    }
}
