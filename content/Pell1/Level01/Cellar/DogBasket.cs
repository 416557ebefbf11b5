using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_1;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private const int HappyBark = 0, Whine = 1;

    /// <summary>His bowl, as it stands in the cellar.</summary>
    private static readonly SKRectI BowlPlace = SKRectI.Create(966, 908, 90, 58);

    private void Biscuit()
    {
        dogAsleep = cellar.ByLight.Part(CellarRoom.BiscuitAsleep).Talks().Says("Pell_L1_Inter_17");
        dogAsleep.Clicked.Calls(script.DogIntractionSoundAdd, Whine);
        dogFed = cellar.ByLight.Part(CellarRoom.BiscuitFed).Talks().Says("Pell_L1_GoodDog", "Pell_L1_GoodDog_2", "Pell_L1_GoodDog_3").Hidden();
        script.WordsToBiscuit = dogFed.Words;
        TapDecoration<TapandPlay_1>(dogFed, ShakeEffect.Shakeposition, DogSounds.HappyBark);
        script.level1Audiomanger = cellar.Room.Object.Parent!.AddChild("dog").Add<Pell_Common.AudioManager>();
        script.level1Audiomanger.AudioClips = [Use(DogSounds.HappyBark), Use(DogSounds.Whine)];
    }

    /// <summary>Washboard and straw stand around it until tub and barrel were looked at.</summary>
    private void AtDogBasket(Place things)
    {
        var basket = ZoomShot(27, things.Area("dog basket", 730, 740, 220, 180), DogBasket.Ground);
        basket.Trigger.AlsoTouchedAt(BowlPlace);
        basket.Opened.Calls(script.DogFoodHasDropedOutAndCome);
        var (behindBoard, behindStraw) = (Behind("Pell_L1_Inter_48"), Behind("Pell_L1_Inter_49"));
        var washboard = Whines(cellar.ByLight.Part(CellarRoom.WashboardByTheBasket).Says("Pell_L1_Inter_48"));
        var straw = Whines(cellar.ByLight.Part(CellarRoom.Straw).Says("Pell_L1_Inter_49"));
        foreach (var before in new[] { washboard, behindBoard })
            before.Refuses("Pell_L1_SupperAndBoard", DogFood);
        foreach (var before in new[] { straw, behindStraw })
            before.Refuses("Pell_L1_SupperAndStraw", DogFood);
        script.WordsBeforeBiscuit = [.. new[] { washboard, behindBoard, straw, behindStraw }.Select(before => before.Words)];
        // On the other way the light wakes him, and his supper comes at once.
        script.TurnOnAllLights.Hides(dogAsleep, washboard, straw, behindBoard, behindStraw).Shows(dogFed);
        AtWashTub(things).Hides(washboard, behindBoard);
        AtBarrel(things).Hides(straw, behindStraw);
        Supper();

        basket.Area(DogBasket.Bone).Says("Pell_L1_Bone");
        var steps = StepsIn(14, basket);
        var bolt = basket.Collectable(Bolt, DogBasket.Bolt).Hidden();
        var lying = basket.Part(DogBasket.Lying).Talks().Says("Pell_L1_Inter_17");
        lying.Clicked.Calls(script.DogIntractionSoundAdd, Whine);
        var (food, eating) = (basket.Part(DogBasket.Food).Hidden(), basket.Part(DogBasket.Eating).Hidden());
        var sitting = basket.Part(DogBasket.Sitting).Talks().Says("Pell_L1_GoodDog").Hidden();
        sitting.Clicked.Calls(script.DogIntractionSoundAdd, HappyBark);
        var bowl = basket.Over(DogBasket.Food);
        steps.Click(bowl).Sounds(HouseSounds.MetalClang)
            .Plays(0.5f, clip => clip.Turn(lying, 1.5f, until: 0.2f).Turn(lying, 0))
            .Hides(bowl);
        steps.Drop(DogFood, DogBasket.Food).Says("Pell_L1_Inter_17").Sounds(HouseSounds.GlassClink)
            .Plays(0.4f, clip => clip.Appear(food)).ThenNext();
        steps.Automatic()
            .Plays(5, clip => Eats(clip.Vanish(lying, 0.4f, 0.9f).Show(bolt, 0.4f).Appear(eating, 0.6f, 1.1f), eating, food, 1.3f)
                .Vanish(eating, 4.4f, 4.7f).Appear(sitting, 4.4f, 4.7f).At(4.5f, script.DogIntractionSoundAdd, HappyBark))
            .Hides(dogAsleep).Shows(dogFed)
            .Started.Calls(script.ShowDogAfterEat);

        Thing Behind(string text) => Whines(cellar.ByLight.Area("before the dog", 730, 740, 220, 180).AlsoTouchedAt(BowlPlace).Says(text));

        Thing Whines(Thing before)
        {
            before.Clicked.Calls(script.DogIntractionSoundAdd, Whine);
            return before;
        }
    }

    /// <summary>Who has sawn the padlock off has never needed his bolt. So she looks for his tin as soon as she can see.</summary>
    private void Supper()
    {
        var supper = ZoomShot(44, cellar.ByLight.Area("supper", 1038, 743, 173, 223).Hidden(), DogBasket.Ground);
        var eats = StepsIn(32, supper).Automatic();
        var (food, eating, sitting) = (supper.Part(DogBasket.Food).Hidden(), supper.Part(DogBasket.Eating).Hidden(), supper.Part(DogBasket.Sitting));
        eats.Plays(8, clip => Eats(clip.At(0.2f, script.DogIntractionSoundAdd, Whine).At(0.4f, Hub.ShowAlphaText, "Pell_L1_Supper")
                .Appear(food, 2.2f, 2.5f).At(2.2f, Sound(HouseSounds.GlassClink).Play)
                .Hide(sitting, 3).Show(eating, 3), eating, food, 3.2f)
            .Hide(eating, 6.4f).Show(sitting, 6.4f).At(6.5f, script.DogIntractionSoundAdd, HappyBark)).ThenCloses(0.3f)
            .Completed.Calls(script.BiscuitHasEaten);
    }

    /// <summary>His head goes up and down until the bowl is empty.</summary>
    private static AnimationClip Eats(AnimationClip clip, Thing eating, Thing food, float from)
    {
        for (var bite = 0; bite < 6; bite++)
            clip.Shift(eating, 0, -7, from + bite * 0.5f, from + bite * 0.5f + 0.25f).Shift(eating, 0, 0, from + bite * 0.5f + 0.25f, from + bite * 0.5f + 0.5f);
        return clip.Vanish(food, from + 1, from + 2.8f);
    }
}

/// <summary>Biscuit's basket on the cellar floor, with his bowl in front.</summary>
internal sealed class DogBasket() : OnTheFloor(HouseLight.Cellar, centimetre: 7.7f, above: 36, far: 240, floor: Floor, wall: 112)
{
    private const float X = -38, Floor = 24;

    private static readonly Material Tin = Makings.Glaze(new(104, 152, 164));

    /// <summary>With a paw on it, so that nobody else eats from it.</summary>
    public static Sculpture Bowl { get; } = new(c =>
    {
        c.Turned(Tin, "M0 0L11 0L13.4 -7L0 -7Z", 0.6f);
        c.Turned(Tin.Lit(-0.2f), "M0 -2L10 -2L12 -8L0 -8Z", 0.3f, cut: true);
        c.Hoop(Tin.Lit(0.14f), -7, 12.9f, 0.7f);
        using (c.At(0, -3.6f, 12.3f, 0, 14))
            c.Paw(new(new(238, 228, 204), Grain.None), default, 2.7f);
    });

    private static readonly Sculpture BittenFood = new(c =>
    {
        var meat = new Material(new(160, 90, 60), Grain.Stone, 0.5f, 0.9f, 0.35f);
        c.Turned(meat, "M0 0L9.4 0L10.4 -2.6L0 -3.4Z", 0.6f);
        foreach (var (x, z, size) in new[] { (6f, 3f, 3f), (3.4f, 7, 2.6f), (7.6f, -2, 2.4f), (-2, 8, 2), (-6.6f, 5, 1.8f), (2, -7, 2.4f), (-4, -7, 2) })
            c.Ball(meat.Lit(size * 0.04f), new(x, -3.2f, z), size, join: 0.8f);
    });

    /// <summary>The willow that is wound around the rim of his basket.</summary>
    private static readonly Sculpture Rim = new(c =>
    {
        const int turns = 66;
        var willow = new Material(new(204, 150, 96), Grain.Plaster, 1, 0.2f);
        for (var i = 0; i < turns; i++)
            using (c.At(0, -14.4f, 0, i * 360f / turns))
                c.Bend(willow.Lit(i * 5 % 4 * 0.03f - 0.05f), 1.5f, 1.5f, 0, new(-1.8f, 2, 39.4f), new(-0.8f, -0.8f, 40), new(0, -1.9f, 38), new(0.8f, -0.8f, 36), new(1.8f, 2, 36.6f));
    });

    private static readonly DogBasket View = new();
    public static Painting Ground { get; } = View.Background("dog-basket");
    public static Painting Bone { get; } = View.Detail("dog-basket-bone");
    /// <summary>The bolt, where he lay.</summary>
    public static Painting Bolt { get; } = View.Part("dog-basket-bolt");
    /// <summary>Biscuit on his blanket; he hides the bolt.</summary>
    public static Painting Lying { get; } = View.Part("dog-basket-lying");
    /// <summary>The meat in his bowl.</summary>
    public static Painting Food { get; } = View.Part("dog-basket-food");
    /// <summary>Biscuit beside the bowl.</summary>
    public static Painting Eating { get; } = View.Part("dog-basket-eating");

    /// <summary>Biscuit before his bowl. He looks at whoever has a tin.</summary>
    public static Painting Sitting { get; } = View.Part("dog-basket-sitting");

    protected override void Fill(Set set)
    {
        set.Put(HouseFurniture.MoonBarrel, 62, Floor, -70);
        set.Put(Dog.EmptyBasket, X, Floor, -8, turn: 10);
        set.Put(Rim, X, Floor, -8, turn: 10);
        set.Put(Bowl, 13, Floor, 26);
        set.Shape(c =>
        {
            using var tag = c.At(X + 4, Floor - 9, 30, 8, 14, 0, 2.8f);
            c.Cut(HouseMaterials.SignPaint, HouseFinds.Star, 0.5f, 0.05f);
        });
        set.Named("dog-basket-bone", Finds.Bone, -12, Floor, 46, turn: 30, nod: -70, scale: 0.8f);
        set.Apart("dog-basket-bolt", HouseFinds.Bolt, X + 4, Floor - 6, 0, turn: -20, nod: 40, roll: 14, scale: 1.3f);
        set.Apart("dog-basket-lying", new(c =>
        {
            c.Put(Dog.Biscuit.InBasket(isAwake: true));
            c.Put(Rim);
        }), X, Floor, -8, turn: 10);
        set.Apart("dog-basket-food", HouseFinds.DogFood, 13, Floor - 2, 26, scale: 0.9f);
        set.Apart("dog-basket-eating", new(c =>
        {
            using (c.At(45, Floor, 14, -72))
                c.Put(Dog.Biscuit.Eating);
            using (c.At(13, Floor - 2, 26))             // what he has left of it so far
                c.Put(BittenFood);
        }), 0, 0, 0);
        set.Apart("dog-basket-sitting", Dog.Biscuit.Sitting, 42, Floor, 10, turn: -24);
    }
}
