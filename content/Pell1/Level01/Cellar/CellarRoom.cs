using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The cellar of Harrow House: a brick vault with pipes, in green-grey light.</summary>
internal sealed class CellarRoom : Room
{
    private static readonly Material Brick = HouseMaterials.CellarBrick, Iron = HouseMaterials.CellarIron;
    private static readonly SKRect Chest = new(600, 512, 790, 790), Vent = CellarClay.Vent;
    private static readonly Beam Moonlight =
        new(Windows.Panes(Vent, 3, 1), Vector3.Normalize(new(-0.12f, 0.68f, 0.72f)), new SKColor(150, 190, 230), 0.5f);

    /// <summary>The small lamp at the front, in the picture.</summary>
    private static readonly SKPoint NightLight = new(300, 876);

    private static readonly CellarRoom View = new();
    public static Painting Ground { get; } = View.Background("cellar");
    /// <summary>Night in the cellar. A little light falls down the stairs, on the hook and on the way to the garage, and the dog has a lamp of his own.</summary>
    public static Painting Night { get; } =
        View.Dark("cellar-dark", places: [Paths.Rect(930, 120, 90, 90)], ways: [Paths.Rect(200, 300, 170, 480), Paths.Rect(1580, 330, 170, 520)], moon: 3.2f, lamp: NightLight);
    public static Painting Bone { get; } = View.Detail("cellar-bone");
    /// <summary>The hook on the beam, empty.</summary>
    public static Painting Hook { get; } = View.Part("cellar-hook");
    /// <summary>The hook with the lamp on it.</summary>
    public static Painting Lamp { get; } = View.Part("cellar-lamp");
    /// <summary>The electric lamp, alight.</summary>
    public static Painting Bulb { get; } = View.Part("cellar-bulb");
    /// <summary>The padlock on the fuse locker.</summary>
    public static Painting Padlock { get; } = View.Part("cellar-padlock");
    /// <summary>The fuse locker open, with the four main switches.</summary>
    public static Painting LockerOpen { get; } = View.Part("cellar-locker-open");
    /// <summary>The same with all switches up.</summary>
    public static Painting SwitchesUp { get; } = View.Part("cellar-switches-up");
    /// <summary>The chain. It swings about the middle of its upper edge.</summary>
    public static Painting Chain { get; } = View.Part("cellar-chain");
    /// <summary>The bucket. It hops.</summary>
    public static Painting Bucket { get; } = View.Part("cellar-bucket");
    /// <summary>The empty sack on its nail, which hides the niche behind the coal scuttle.</summary>
    public static Painting CoalSack { get; } = View.Part("cellar-coal-sack");
    /// <summary>The barrel without its lid.</summary>
    public static Painting BarrelOpen { get; } = View.Part("cellar-barrel-open");
    /// <summary>The dog in his basket.</summary>
    public static Painting BiscuitAsleep { get; } = View.Part("biscuit-asleep");
    /// <summary>The dog beside his basket, fed and friendly.</summary>
    public static Painting BiscuitFed { get; } = View.Part("biscuit-fed");
    /// <summary>The washboard between the tub and the basket.</summary>
    public static Painting WashboardByTheBasket { get; } = View.Part("cellar-washboard");
    /// <summary>The bale of straw between the barrel and the basket.</summary>
    public static Painting Straw { get; } = View.Part("cellar-straw");

    protected override Stage Stage { get; } =
        new(Left: 376, Ceiling: 90, Right: 1572, Floor: 790) { Eye = new SKPoint(960, 420) };

    protected override Finish Finish { get; } = new(new SKColor(24, 56, 64), Corners: 0.4f, Grain: HouseLight.Grain);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(72, 86, 132), new(73, 83, 120));
        s.Lamp(975, 290, 260, new(255, 200, 122), 4.6f, reach: 300, size: 50);
        s.Lamp(975, 380, 120, new(255, 186, 104), 3.4f, reach: 230, size: 40);        // on the bricks behind it
        s.Lamp(920, 520, 900, new(246, 214, 170), 0.8f, reach: 280, size: 80);
        s.Lamp(820, 600, 420, new(255, 194, 118), 4.4f, reach: 250, size: 90);      // a warm pool on the floor
        s.Lamp(470, 500, 330, new(255, 214, 160), 0.6f, reach: 170, size: 80);       // nor the sack
        s.Lamp(900, 560, 560, new(255, 214, 160), 0.7f, reach: 190, size: 50);       // so that nobody overlooks the dog
        s.Lamp(770, 640, 660, new(255, 220, 170), 2f, reach: 150, size: 50);         // and his bone
        s.Lamp(850, 300, 110, new(130, 170, 240), 1.1f, reach: 260, size: 40);        // the window
        s.Lamp(660, 640, 700, new(255, 176, 92), 2.2f, reach: 300, size: 30);
        s.Lamp(640, 630, 850, new(255, 182, 100), 0.7f, reach: 150, size: 30);        // the dog's lamp
        s.Beam(Moonlight);

        Walls(s);
        Shell(s);
        s.InAir(p =>
        {
            p.Glow(1000, 400, 480, new(255, 184, 100), 0.32f);
            p.Glow(900, 900, 480, new(255, 190, 110), 0.16f);
            p.Glow(850, 330, 210, new(110, 160, 255), 0.16f);
        });
        Arch(s);
        s.LampHook("cellar", new SKPoint(975, 120), 212);
        s.Apart("cellar-bulb",
            () => s.On(Stage.Facing(165), new SKRect(700, 60, 1240, 500), p =>       // from the underside of the arch
            {
                p.Bulb(975, 170, 56, new(255, 222, 160));
                p.Form(Paths.Oval(new SKRect(957, 163, 993, 177)), Iron.Lit(0.3f), 3);
            }));
        s.Apart("cellar-chain", () => s.PutIn(CellarClay.Chain, 1331, 395, 205, CellarClay.Unit, hangs: true));
        Things(s);
    }

    private static void Shell(Scenery s)
    {
        s.Floor((p, r) => p.Bricked(r, CellarClay.Flag, 180, 122, odd: 999));
        s.Ceiling((p, r) => p.Blocks(r, Brick.Lit(-0.4f), 64, 28, 4));
        s.LeftWall((p, r) => p.Bricked(r, CellarClay.Brick.Lit(-0.4f), 86, 38));
        s.RightWall((p, r) => p.Bricked(r, CellarClay.Brick.Lit(-0.4f), 86, 38));
        StairsToTheKitchen(s);
        s.InAir(p => p.Glow(276, 410, 130, new(255, 196, 120), 0.4f));          // from the kitchen
        s.Lay(CellarClay.GreenDoor(s.Stage, s.Stage.Right, new(44, 350, 300, 790)));
    }

    private static void Arch(Scenery s)
    {
        const float z = 210, depth = 90;
        var crown = s.Stage.FromPicture(new SKRect(0, 0, 0, 126), z).Bottom;
        s.Blocks(new SKRect(s.Stage.Left, s.Stage.Ceiling - 200, s.Stage.Right, crown), z, depth);
        Build(s, CellarClay.Arch(z, depth, crown));
    }

    /// <summary>Puts in what is laid out by the pixels of the back wall.</summary>
    private static void Build(Scenery s, Sculpture thing) => s.PutIn(thing, CellarClay.Origin.X, CellarClay.Origin.Y, 0, CellarClay.Unit);

    private static void StairsToTheKitchen(Scenery s)
    {
        var (stage, mouth) = (s.Stage, CellarClay.Mouth);
        using var hole = CellarClay.MouthHole;
        s.Recess(stage.LeftWall, hole, new Solid(new(stage.Left - 330, mouth.Top, mouth.Left), new(stage.Left, mouth.Bottom, mouth.Right)), CellarClay.Stone.Lit(-0.3f),
            () => Build(s, CellarClay.Steps));
        Build(s, CellarClay.MouthFrame);
    }

    private static void Walls(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blend(Vent, new(28, 40, 92), new(70, 94, 150));
            p.RainOnGlass(Vent);
            using var glass = Paths.Box(Vent);
            p.Shining(glass);
        });
        Build(s, CellarClay.BackWall);
        s.OnBack(p => p.Cobweb(376, 130, 130, 0, 90, 6, 0.5f));
        s.Apart("cellar-padlock", () => s.OnBack(p => p.Put(Finds.Padlock, 1302, 462, 54, Footing.Hanging)));
        foreach (var (name, isUp) in new[] { ("cellar-locker-open", false), ("cellar-switches-up", true) })
            s.Apart(name, () => Build(s, CellarClay.Switches(isUp)));
        s.Apart("cellar-coal-sack", () => s.PutIn(CellarClay.Sack, 481, 738, 6, CellarClay.Unit, hangs: true));
    }

    private void Things(Scenery s)
    {
        s.Furnish(HouseFurniture.ToolChest, Chest.MidX, 46, 12, centimetre: 2.3f, solid: 0.7f);
        s.Blocks(Chest.Shrink(6, 0), 20, 20);       // no light comes behind it
        s.Furnish(HouseFurniture.Gramophone, 1236, 138, -16);
        Drain(s);
        s.Furnish(HouseFurniture.MoonBarrel, 1028, 290, centimetre: 2.35f);
        s.Furnish(WashTub.InTheRoom, 696, 262, centimetre: 1.85f);
        s.Furnish(CoalScuttle.InTheRoom, 592, 366, centimetre: 1.9f);
        s.Furnish(Dog.EmptyBasket, 874, 370);
        s.Furnish(DogBasket.Bowl, 996, 452, centimetre: 2);
        Sign(s, 440, 874, 768, SignStrips.Wanted[2]);
        s.Apart("cellar-barrel-open", () =>
        {
            s.PutIn(HouseFurniture.OpenMoonBarrel, 1028, Stage.Floor, 290, centimetre: 2.35f);
            s.Furnish(Barrel.LidInTheRoom, 1182, 300, 10, centimetre: 2.2f);
        });
        s.Named("cellar-bone", () => s.Furnish(Set.Lying(new(Finds.Bone), 24), 760, 540, 0, 3.1f));
        s.Furnish(Finds.Football, 1120, 520, centimetre: 1.9f);
        s.Apart("biscuit-asleep", () => s.Furnish(Dog.Biscuit.InBasket(), 874, 370));
        s.Apart("biscuit-fed", () => s.Furnish(Dog.Biscuit.Sitting, 1108, 430, -24));
        s.Apart("cellar-washboard", () => s.Furnish(CellarClay.Washboard, 752, 392, -16, 1.8f));
        s.Apart("cellar-straw", () => s.Furnish(Barrel.Bale, 978, 404, -14, centimetre: 1.9f));
        s.Apart("cellar-bucket", () => s.Stand(Finds.Bucket, 1392, 110, 84));
        s.InAir(p => p.Glow(NightLight.X, NightLight.Y, 240, new(255, 180, 96), 0.26f));
        s.OutOfFocus(0.5f, () => s.Furnish(CellarClay.NightLight, 640, 756, 12));
    }

    /// <summary>Grandfather has marked where he put things away.</summary>
    private static void Sign(Scenery s, float z, float x, float y, string sign) => s.On(s.Stage.Facing(z), Paths.Rect(x - 40, y - 40, 80, 80),
        p => p.Cut(sign, x, y, 44, HouseMaterials.SignPaint.Color));

    private static void Drain(Scenery s) => s.On(s.Stage.FloorPlane, new SKRect(1240, 200, 1450, 480), p =>
    {
        var shaft = new SKRect(1280, 252, 1408, 436);
        p.Blend(shaft, new(10, 18, 26), new(28, 60, 68));
        p.Hollow(shaft, 20);
        var bars = CellarClay.Grating.Seen(0, 0);
        p.Put(bars, shaft.MidX, shaft.MidY + bars.High(CellarClay.Unit) / 2, bars.High(CellarClay.Unit), Footing.Lying);
    });
}
