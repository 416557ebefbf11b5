/*
 * Runs the exchange at Quorl's bench and draws its near view. A click on him starts the story's
 * talk, and when that is done his area gives way to one that leads to the bench. There coffee
 * dropped on the cup makes him drink, and then the cake moves aside and uncovers the pass. Taking
 * the pass puts the cake in the cabin and reports the third task. Changes up close are repeated on
 * the platform, so that both views agree.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    /// <summary>
    /// Holds nothing until AtQuorlsBench has run.
    /// </summary>
    private Thing quorl = null!;

    /// <summary>A burglar, a cake, and no coffee since noon. He pays with what he has.</summary>
    private void AtQuorlsBench()
    {
        var (waits, drinks) = (platform.Part(PlatformRoom.QuorlWaits), platform.Part(PlatformRoom.QuorlDrinks).Hidden());
        var (beside, inCabin) = (platform.Part(PlatformRoom.CakeOnBench).Hidden(), platform.Part(PlatformRoom.CakeInCabin).Hidden());
        var content = platform.Area("Quorl, content", PlatformRoom.QuorlDrinks.Area).Says("Pell_L23_Quorl_Drinks").Hidden();
        // Covers the same area as quorl below. Only one of them is shown at a time, and the change
        // comes when the talk is done.
        var served = platform.Area("Quorl's bench", PlatformRoom.QuorlWaits.Area).Hidden();
        var bench = ZoomShot(43, served, QuorlNear.Ground);
        var serve = StepsIn(37, bench);
        var (near, sips) = (bench.Part(QuorlNear.Waits), bench.Part(QuorlNear.Drinks).Hidden());
        var aside = bench.Part(QuorlNear.CakeBeside).Says("Pell_L23_CakeRides").Hidden();
        var cake = bench.Part(QuorlNear.CakeOnKnees).Says(Line(55));
        bench.Greets(Line(56), of: cake);
        // The other things are refused with lines of their own. On success the two figures
        // cross-fade from 0.1 to 0.5 seconds, and the sip sounds as the fade ends.
        serve.Drop(Coffee, bench.Spot("red cup", QuorlNear.Cup)).Says(Line(56)).Refuses("Pell_L23_Wrong_2", EmptyPot).Refuses("Pell_L23_Wrong_7", GroundCoffee, HotWater).Sounds(HouseSounds.WaterDrop)
            .Plays(0.8f, clip => clip.At(0.5f, Sound(PlatformSounds.Sip).Play).Appear(sips, 0.1f, 0.5f).Vanish(near, 0.1f, 0.5f)).Hides(waits).Shows(drinks).Started.Calls(story.AfetrDrinkGetIt);
        // The whole waiting figure takes the drop too, so the player need not hit the cup exactly.
        serve.AlsoOn(near);
        var pass = bench.Collectable(Pass, QuorlNear.Pass).Hidden();
        pass.Hides(beside).Shows(inCabin, content);
        // Follows the coffee without the player's doing. Only here does the pass appear, so it
        // cannot be taken before he has drunk.
        serve.Automatic().Sounds(HouseSounds.Paper).Plays(0.9f, clip => clip.Appear(aside, 0, 0.4f).Vanish(cake, 0, 0.4f).Show(pass)).Shows(beside).Started.Says(Line(57));
        pass.Taken.Calls(script.TaskThreeHasCompleted);
        quorl = platform.Area("Quorl", PlatformRoom.QuorlWaits.Area).Talks().Refuses("Pell_L23_Wrong_5");
        quorl.Clicked.Calls(story.QuorlAskingAndHisVoice);
        story.QuorlSpeakedDone.Hides(quorl).Shows(served);
    }
}

/// <summary>Eleven candles on his knees, and a red cup that has come far.</summary>
internal sealed class QuorlNear() : PlatformNear(440, 620, centimetre: 7.5f, above: 14, far: 300)
{
    private const float Low = 96, Turn = 20;

    private static readonly QuorlNear View = new();
    public static Painting Ground { get; } = View.Background("quorls-bench");
    public static Painting Waits { get; } = View.Part("quorl-holds-out-his-cup");
    public static Painting Drinks { get; } = View.Part("quorl-drinks-near");
    public static Painting CakeOnKnees { get; } = View.Part("cake-on-his-knees");
    public static Painting CakeBeside { get; } = View.Part("cake-beside-him");
    public static Painting Pass { get; } = View.Part("pass-on-the-bench");

    /// <summary>
    /// Pixels set by hand around the cup he holds out. They do not follow Build, so a change to his
    /// place or turn needs a new rectangle.
    /// </summary>
    public static readonly SKRectI Cup = SKRectI.Create(260, 340, 300, 240);

    protected override void Build(Set set)
    {
        set.Put(PlatformClay.Bench, 0, Low, -4, Turn - 4);
        set.Apart("quorl-holds-out-his-cup", PlatformClay.QuorlWaits, -4, Low, 0, Turn);
        set.Apart("quorl-drinks-near", PlatformClay.QuorlDrinks, -4, Low, 0, Turn);
        set.Apart("cake-on-his-knees", PlatformClay.OnHisKnees, -4, Low, 0, Turn);
        // The bench's seat is 46 above its foot, the same height that PlatformRoom uses for the
        // cake on the bench.
        set.Apart("cake-beside-him", PlatformClay.BoxedCake, 46, Low - 46, 0, Turn);
        set.Apart("pass-on-the-bench", Set.Lying(PlatformFinds.Pass, 12), 24, Low - 46.4f, 10, 0, 14, 0, 1.2f);
    }
}
