using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level18;

public sealed partial class Level18Scene
{
    /// <summary>A rod and a ring, in any order, and the houses hear the kitchen again.</summary>
    private void AtMast()
    {
        var (farDeaf, farWhole) = (square.Part(SquareRoom.Dish), square.Part(SquareRoom.WholeDish).Hidden());
        var (red, green) = (square.Part(SquareRoom.RedLamp).Says(Line(39)), square.Part(SquareRoom.GreenLamp).Says(Line(41)).Hidden());
        var mast = ZoomShot(16, square.Area("mast", SquareRoom.Dish.Area), MastDish.Ground);
        var mount = StepsIn(17, mast);
        var dish = mast.Area("dish", 150, 50, 960, 700).Says("Pell_L18_Dish");
        var (forRing, forRod) = (mast.Area("dish with a rod", 150, 50, 960, 700).Says("Pell_L18_DishForRing").Hidden(), mast.Area("dish with a ring", 150, 50, 960, 700).Says("Pell_L18_DishForRod").Hidden());
        mast.Area(MastDish.Nest).Says("Pell_L18_Nest");
        var (rod, ring) = (mast.Part(MastDish.Rod).Hidden(), mast.Part(MastDish.Ring).Hidden());
        var (rodFar, ringFar) = (square.Part(SquareRoom.RodInTheDish).Hidden(), square.Part(SquareRoom.RingInTheDish).Hidden());
        var (stop, go) = (mast.Part(MastDish.Red), mast.Part(MastDish.Green).Hidden());
        mount.Drop(Antenna, dish).Says(Line(27)).Sounds(InterfaceSounds.BrassLatch).Plays(0.6f, clip => clip.Appear(rod)).Shows(rodFar, forRing);
        mount.Drop(MetalRing, dish).Says(Line(28)).Sounds(HouseSounds.MetalClang).Plays(0.6f, clip => clip.Appear(ring)).Shows(ringFar, forRod);
        foreach (var step in mount.Steps)
            step.Started.Calls(script.AfterdragAntena_in_disk);
        mount.Automatic().Sounds(InterfaceSounds.SwitchUp).Plays(2.6f, clip => clip.Appear(rod, 0, 0.05f).Appear(ring, 0, 0.05f).Hide(stop, 0.3f).Show(stop, 0.5f).Hide(stop, 0.7f).Show(stop, 0.9f).Hide(stop, 1.2f).Show(go, 1.2f)
            .At(1.2f, Sound(SquareSounds.Birds[3]).Play).At(1.4f, Sound(SquareSounds.Birds[5]).Play).At(1.6f, Sound(SquareSounds.Birds[7]).Play))
            .Hides(mast, red, farDeaf, rodFar, ringFar).Shows(green, farWhole).ThenCloses().TellsOf(kitchen, "Pell_L18_Signal").Started.Calls(script.FullAntennaSet);
    }
}

/// <summary>High above the square: a dish, two empty mounts, and a nest that nobody has the heart to move.</summary>
internal sealed class MastDish() : SquareNear(1160, 270, centimetre: 8.6f, above: 4, far: 300)
{
    private static readonly MastDish View = new();
    public static Painting Ground { get; } = View.Background("dish-near");
    public static Painting Rod { get; } = View.Part("antenna-in-the-dish");
    public static Painting Ring { get; } = View.Part("ring-in-the-dish");
    public static Painting Nest { get; } = View.Detail("nest-on-the-mast");
    public static Painting Red { get; } = View.Part("lamp-is-red");
    public static Painting Green { get; } = View.Part("lamp-is-green");

    protected override void Build(Set set)
    {
        set.Reach = 5;
        set.Shape(c =>
        {
            Material paint = new(new(236, 228, 224), Grain.Metal, 1, 0.3f, 0.4f), red = new(new(226, 96, 100), Grain.Metal, 1, 0.3f, 0.4f);
            foreach (var side in AnimalParts.Sides)
                c.Rod(paint, 2.6f, 2.6f, 0, new(side * 14, 70, -34), new(side * 9, 20, -34));
            for (var i = 0; i < 3; i++)
                foreach (var side in AnimalParts.Sides)
                    c.Rod(red, 1.5f, 1.5f, 0, new(side * (14 - i), 66 - i * 16, -34), new(-side * (13 - i), 50 - i * 16, -34));
            c.Rod(paint, 3.4f, 3.4f, 0, new(-70, 34, -30), new(70, 34, -30));
        });
        set.Put(SquareClay.Dish(false), 0, 2, -8, -20, scale: 1);
        set.Apart("antenna-in-the-dish", SquareClay.DishRod, 0, 2, -8, -20, scale: 1);
        set.Apart("ring-in-the-dish", SquareClay.DishRing, 0, 2, -8, -20, scale: 1);
        set.Apart("lamp-is-red", SquareClay.MastLamp(new(255, 74, 84)), 58, 31, -28, scale: 1.2f);
        set.Apart("lamp-is-green", SquareClay.MastLamp(new(108, 246, 150)), 58, 31, -28, scale: 1.2f);
        set.Named("nest-on-the-mast", new(c =>
        {
            using var nest = c.At(-57, 35, -28);
            for (var i = 0; i < 26; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 2.4f);
                c.Bend(new Material(new(206, 156, 96), Grain.Cloth).Lit(i % 4 * 0.07f - 0.1f), 0.9f, 0.7f, 0, new(sin * 10, -2 - i % 4, cos * 9), new(sin * 12 + cos * 5, -4 - i % 3, cos * 11 - sin * 5), new(sin * 8 + cos * 9, -3 - i % 4, cos * 8 - sin * 9));
            }
        }), 0, 0, 0);
        set.Put(Sparrow.Asleep, -59, 31, -26, 20);
        set.Put(Sparrow.Real, -50, 32, -30, 40, scale: 0.7f);
    }
}
