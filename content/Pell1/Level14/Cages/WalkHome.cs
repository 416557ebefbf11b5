/*
 * Plays the animals' way home as one timed clip and makes the side-view pictures that it moves.
 * WalkTheyAllHome lets climbOut fill the start of the clip, then sends WalkHome.Everybody from
 * right to left, with the first and the last treated apart from the rest. After the clip lastCrate
 * is shown, and a click on it leads to script.IntoTheCrate. Walker scales each sculpture to a
 * given height and leaves one margin below the feet, so that they share a ground line.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level14;

public sealed partial class Level14Scene
{
    /// <summary>
    /// Null until WalkTheyAllHome has run.
    /// </summary>
    private Thing lastCrate = null!;

    /// <summary>They climb out, and walk home by size, each with its thing. Last of all comes a fur hat.</summary>
    private void WalkTheyAllHome(Place awake, Thing staring)
    {
        const float begins = GoatHasGone + 0.3f, apart = 0.76f, greets = 4, crossing = 6.2f, hatWaits = 1.2f, trips = 3.6f;
        const int step = 105, stepsOfTheHat = 10;

        var climbOut = ClimbOut(awake, staring);
        var crate = cages.Part(CagesRoom.LastCrate).Hidden();
        lastCrate = cages.Area("last crate", CagesRoom.LastCrate.Area).Sounds(InterfaceSounds.WoodKnock).Hidden();
        lastCrate.Clicked.Calls(script.IntoTheCrate);

        var road = cages.Framed("walk home");
        var walk = StepsOn(28, road);
        // Each starts at x = 1920, and 960 less its own height brings the lower edges to 960, with
        // the feet BelowTheFeet higher, at 948.
        var walkers = WalkHome.Everybody.Select(one => road.Part(one, 1920, 960 - one.Height).Hidden()).ToList();
        var hedgehog = road.Part(WalkHome.UnderTheHat, 1920 - stepsOfTheHat * step, 960 - WalkHome.UnderTheHat.Height).Hidden();
        // With 13 walkers the hat sets off 4 + 12 * 0.76 + 1.2 = 14.32 seconds after begins, and
        // its ten hops of 0.31 seconds take 3.1 more. It stops at 1920 - 10 * 105 = 870, where the
        // hedgehog waits hidden to replace it.
        var hatGoes = begins + greets + (walkers.Count - 1) * apart + hatWaits;
        var hatStops = hatGoes + stepsOfTheHat * crossing / 20;
        walk.Automatic().Plays(hatStops + trips, clip =>
        {
            climbOut(clip);
            foreach (var (i, walker) in walkers.Index())
            {
                var (isGoat, isHat) = (i == 0, i == walkers.Count - 1);
                // Rounding down and adding one hop carries a walker past the left edge: a box 300
                // wide needs 2220 / 105 = 21.1 hops and gets 22. The hat stops on the way instead.
                var hops = isHat ? stepsOfTheHat : (int)((1920 + walker.Object.Box!.Width) / step) + 1;
                // The others start later by greets, the time the goat loses at her halt, so the
                // gap behind her is the same after it.
                var goes = new Hopper(clip, walker, default, isHat ? hatGoes : isGoat ? begins : begins + greets + i * apart);
                clip.Show(walker, goes.Time);
                for (var hop = 1; hop <= hops; hop++)
                {
                    goes.Hop(-hop * step, 0, crossing / 20, 15);
                    if (!isGoat || hop != hops / 2)
                        continue;
                    // Button has seen her, and bounces.
                    clip.At(goes.Time + 0.2f, Hub.ShowAlphaText, "Pell_L14_KeepTheButton");
                    // Four bounces on the spot take 4 * 0.46 = 1.84 seconds, and the wait after
                    // them fills up the rest of greets, 2.16. If a bounce changes, the 0.46 must
                    // follow.
                    for (var bounce = 0; bounce < 4; bounce++)
                        goes.Waits(0.12f).Hop(-hop * step, 0, 0.34f, 18);
                    goes.Waits(greets - 4 * 0.46f);
                }
                clip.Hide(walker, goes.Time);
            }
            // The last three are put off by greets, so the bell is silent from 2.4 to 7.4 seconds
            // after begins, around the halt.
            foreach (var clink in new[] { 0.4f, 1.4f, 2.4f, 3.4f + greets, 4.4f + greets, 5.4f + greets })
                clip.At(begins + clink, Sound(CatcherSounds.SpoonBell).Play);
            clip.Appear(crate, hatStops + trips - 1.2f, hatStops + trips - 0.4f);
            // It trips, and looks out.
            clip.At(hatStops, Sound(InterfaceSounds.WoodKnock).Play).Show(hedgehog, hatStops).Shift(hedgehog, 0, 30, hatStops, hatStops + 0.15f).Shift(hedgehog, 0, 0, hatStops + 0.15f, hatStops + 0.3f, Ease.InQuad)
                .Shift(hedgehog, -1100, 0, hatStops + 1.6f, hatStops + trips - 0.2f, Ease.InOutSine).Hide(hedgehog, hatStops + trips - 0.1f);
        }).Hides(march).Shows(lastCrate).Completed.Says(Line(60));
    }
}

/// <summary>Those who walk home, from the side, each with what was taken from it.</summary>
internal static class WalkHome
{
    /// <summary>So much of a picture is left below whoever walks.</summary>
    public const int BelowTheFeet = 12;

    /// <summary>By size, and how much taller each is than without its thing.</summary>
    public static (string Name, float High, Sculpture Who, float Taller)[] Dressed { get; } =
    [
        ("llama", 470, Animals.LlamaWearing(c => Wear(c, Finds.Scarf, new(0, 52, -5), 1.6f)), 1),
        ("dachshund", 210, new(c => { c.Put(Dog.Dachshund.Standing); using var mouth = c.At(0, -22, 48, 90, 0, 0, 0.6f); c.Put(Finds.Bone); }), 1),
        ("poodle", 270, Animals.PoodleWearing(c => Wear(c, Finds.HairBow, new(0, -15, 5), 0.7f)), 1.06f),
        ("fox", 210, Critter.Fox.Walking(0, c => Wear(c, Finds.PostHorn, new(0, 7, 14), 0.5f, 90)), 1),
        ("badger", 190, Critter.Badger.Walking(1, c => Wear(c, Finds.Spectacles, new(0, 1.6f, 8.6f), 0.62f)), 1),
        ("raccoon", 200, Critter.Raccoon.Walking(0, c => Wear(c, Finds.TopHat, new(0, -7.6f, -1), 0.62f)), 1.25f),
        ("otter", 170, Critter.Otter.Walking(1, c => Wear(c, Finds.Football, new(0, -8.4f, 0), 0.5f)), 1.25f),
        ("cat", 170, Critter.Cat.Walking(0, c => Wear(c, Finds.Yarn, new(0, 5.6f, 11), 0.36f)), 1),
        ("grey-cat", 160, Critter.GreyCat.Walking(1, c => Wear(c, Finds.HandMirror, new(0, 5, 10), 0.5f, -60)), 1),
        ("rabbit", 170, Critter.Rabbit.Walking(0), 1),
        ("hamster", 150, Critter.Hamster.Walking(1, c => Wear(c, NoFur.Cup, new(0, -8, 0), 0.9f)), 1.3f),
    ];

    /// <summary>
    /// The order is a rule: WalkTheyAllHome takes the first for the goat and the last for the hat.
    /// Dressed must stay declared above, as it is read here during initialisation.
    /// </summary>
    public static Painting[] Everybody { get; } =
        [Walker("walks-home-goat", 430, GoatAnd(hasButton: true), -58), .. Dressed.Select(one => Walker($"walks-home-{one.Name}", one.High, one.Who, -61)), Walker("walks-home-fur-hat", 140, CageWall.FurHat, -40)];

    /// <summary>Somebody was in it all the time.</summary>
    public static Painting UnderTheHat { get; } = Walker("walks-home-hedgehog-under-the-hat", 190, new(c =>
    {
        c.Put(Animals.Hedgehog);
        using var hat = c.At(0, -12.4f, -5, 0, -16, 0, 0.72f);
        c.Put(CageWall.FurHat);
    }), -44);

    /// <summary>The monkey rides. With his button he wears a label, too: "To Mum. Has he eaten?"</summary>
    /// <param name="hasButton">Nothing, as long as he isn't there.</param>
    public static Sculpture GoatAnd(bool? hasButton) => new(c =>
    {
        c.Put(Animals.GoatWithoutBell);
        GoatView.BeltRoundHerNeck(c);
        GoatView.BellOnTheBelt(c);
        // Null leaves her with belt and bell only, false adds the monkey, and true adds the monkey
        // and his label.
        if (hasButton is not { } isDressed)
            return;
        using (c.At(0, -54, -8, scale: 0.9f))
            c.Put(ButtonTheMonkey.Sitting(isDressed));
        if (!isDressed)
            return;
        using (c.At(-9, -66, 4, -30, 0, -8))
            c.Block(Makings.Paper, default, new(13, 8, 0.6f), 0.3f);
    });

    private static void Wear(Clay c, Sculpture thing, Vector3 at, float scale, float turn = 0)
    {
        using var place = c.At(at.X, at.Y, at.Z, turn, scale: scale);
        c.Put(thing);
    }

    public static Painting Walker(string name, float high, Sculpture who, float turned)
    {
        var seen = who.Seen(turned, 6);
        // Keeps the proportions and adds 45 on either side: a sculpture twice as wide as high gets
        // 490 for a height of 200.
        var wide = (int)(high * seen.Bounds.Width / seen.Bounds.Height) + 90;
        return Cutout.Of(name, wide, (int)high + 30, p => p.Put(new Prop(seen) { Tint = new(255, 226, 196), Saturation = 1 }, wide / 2f, high + 30 - BelowTheFeet, high), brightness: 1);
    }
}
