using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level14;

public sealed partial class Level14Scene
{
    private Thing lastCrate = null!;

    /// <summary>They walk home by size, each with its thing. Last of all comes a fur hat.</summary>
    private void WalkTheyAllHome(Place awake, Thing staring)
    {
        const float begins = 1.6f, apart = 0.84f, greets = 4, seconds = 21.4f + greets, crossing = 6.4f;
        const int step = 105;

        var (left, emptyBox) = (cages.Part(CagesRoom.Left).Hidden(), cages.Part(CagesRoom.GoatsEmptyBox).Hidden());
        var crate = cages.Part(CagesRoom.LastCrate).Hidden();
        lastCrate = cages.Area("last crate", CagesRoom.LastCrate.Area).Sounds(InterfaceSounds.WoodKnock).Hidden();
        lastCrate.Clicked.Calls(script.IntoTheCrate);

        var road = cages.Framed("walk home");
        var walk = StepsOn(28, road);
        var walkers = WalkHome.Everybody.Select(one => road.Part(one, -one.Width, 960 - one.Height).Hidden()).ToList();
        var hedgehog = road.Part(WalkHome.UnderTheHat, 900, 960 - WalkHome.UnderTheHat.Height).Hidden();
        walk.Automatic().Plays(seconds, clip =>
        {
            clip.Vanish(staring, 0.9f, 1.5f).Appear(left, 0.9f, 1.5f).Vanish(awake, 0.9f, 1.5f).Appear(emptyBox, 0.9f, 1.5f);
            foreach (var (i, walker) in walkers.Index())
            {
                var (at, size) = (begins + (i == 0 ? 0 : greets + i * apart) + (i == walkers.Count - 1 ? 1.2f : 0), walker.Object.Box!.Width);
                var (steps, isHat) = ((int)((1920 + size * 2) / step), i == walkers.Count - 1);
                var stop = i == 0 ? steps * 2 / 5 : steps;
                clip.Show(walker, at).Shift(walker, 0, 0, until: at);
                for (var hop = 1; hop <= (isHat ? 10 : steps); hop++)
                {
                    var goesOn = at + (hop > stop ? greets : 0);
                    var (from, until) = (goesOn + crossing * (hop - 1) / steps, goesOn + crossing * hop / steps);
                    clip.Shift(walker, (hop - 0.5f) * step, 15, from, (from + until) / 2, Ease.OutQuad).Shift(walker, hop * step, 0, (from + until) / 2, until, Ease.InQuad);
                    if (i != 0 || hop != stop)
                        continue;
                    // Button has seen her, and bounces.
                    clip.At(until + 0.2f, Hub.ShowAlphaText, "Pell_L14_KeepTheButton");
                    for (var bounce = 2; bounce < 8; bounce++)
                        clip.Shift(walker, hop * step, bounce % 2 == 0 ? 18 : 0, until + bounce * 0.2f, until + (bounce + 1) * 0.2f, Ease.InOutSine);
                }
                clip.Hide(walker, at + (isHat ? crossing * 10 / steps : crossing + 0.1f + (i == 0 ? greets : 0)));
                if (i == 0)
                    for (var clink = 0; clink < 6; clink++)
                        clip.At(at + 0.4f + clink + (clink > 1 ? greets : 0), Sound(CatcherSounds.SpoonBell).Play);
                if (!isHat)
                    continue;
                // It trips, and looks out.
                var trips = at + crossing * 10 / steps;
                clip.At(trips, Sound(InterfaceSounds.WoodKnock).Play).Show(hedgehog, trips).Shift(hedgehog, 0, 30, trips, trips + 0.15f).Shift(hedgehog, 0, 0, trips + 0.15f, trips + 0.3f, Ease.InQuad)
                    .Shift(hedgehog, 1100, 0, trips + 1.6f, seconds - 0.2f, Ease.InOutSine).Hide(hedgehog, seconds - 0.1f);
            }
        }).Hides(march).Shows(crate, lastCrate).Completed.Says(Line(60));
    }
}

/// <summary>Those who walk home, from the side, each with what was taken from it.</summary>
internal static class WalkHome
{
    /// <summary>By size.</summary>
    public static Painting[] Everybody { get; } =
    [
        Walker("goat", 430, GoatWithButton, 58),
        Walker("llama", 470, Animals.LlamaWearing(c => Wear(c, Finds.Scarf, new(0, 26, 4), 1.5f)), 60),
        Walker("dachshund", 210, new(c => { c.Put(Dog.Dachshund.Standing); using var mouth = c.At(0, -22, 48, 90, 0, 0, 0.6f); c.Put(Finds.Bone); }), 62),
        Walker("poodle", 270, Animals.PoodleWearing(c => Wear(c, Finds.HairBow, new(0, -15, 5), 0.7f)), 60),
        Walker("fox", 210, Critter.Fox.Walking(0, c => Wear(c, Finds.PostHorn, new(0, 7, 14), 0.5f, 90)), 62),
        Walker("badger", 190, Critter.Badger.Walking(1, c => Wear(c, Finds.Spectacles, new(0, 1.6f, 8.6f), 0.62f)), 58),
        Walker("raccoon", 200, Critter.Raccoon.Walking(0, c => Wear(c, Finds.TopHat, new(0, -7.6f, -1), 0.62f)), 60),
        Walker("otter", 170, Critter.Otter.Walking(1, c => Wear(c, Finds.Football, new(0, -8.4f, 0), 0.5f)), 62),
        Walker("cat", 170, Critter.Cat.Walking(0, c => Wear(c, Finds.Yarn, new(0, 5.6f, 11), 0.36f)), 62),
        Walker("grey-cat", 160, Critter.GreyCat.Walking(1, c => Wear(c, Finds.HandMirror, new(0, 5, 10), 0.5f, 60)), 60),
        Walker("rabbit", 170, Critter.Rabbit.Walking(0), 62),
        Walker("hamster", 150, Critter.Hamster.Walking(1, c => Wear(c, NoFur.Cup, new(0, -8, 0), 0.9f)), 62),
        Walker("fur-hat", 140, CageWall.FurHat, 40),
    ];

    /// <summary>Somebody was in it all the time.</summary>
    public static Painting UnderTheHat { get; } = Walker("hedgehog-under-the-hat", 190, new(c =>
    {
        c.Put(Animals.Hedgehog);
        using var hat = c.At(0, -12.4f, -5, 0, -16, 0, 0.72f);
        c.Put(CageWall.FurHat);
    }), 44);

    /// <summary>He rides, and wears his button and a label: "To Mum. Has he eaten?"</summary>
    private static Sculpture GoatWithButton => new(c =>
    {
        c.Put(Animals.GoatWithoutBell);
        GoatView.BeltRoundHerNeck(c);
        GoatView.BellOnTheBelt(c);
        using (c.At(0, -54, -8, scale: 0.9f))
            c.Put(ButtonTheMonkey.Sitting());
        using (c.At(9, -66, 4, 30, 0, 8))
            c.Block(Makings.Paper, default, new(13, 8, 0.6f), 0.3f);
    });

    private static void Wear(Clay c, Sculpture thing, Vector3 at, float scale, float turn = 0)
    {
        using var place = c.At(at.X, at.Y, at.Z, turn, scale: scale);
        c.Put(thing);
    }

    private static Painting Walker(string name, int high, Sculpture who, float turned)
    {
        var seen = who.Seen(turned, 6);
        var wide = (int)(high * seen.Bounds.Width / seen.Bounds.Height) + 60;
        return Cutout.Of($"walks-home-{name}", wide, high + 30, p => p.Put(new Prop(seen) { Tint = new(255, 226, 196), Saturation = 1 }, wide / 2f, high + 18, high), brightness: 1);
    }
}
