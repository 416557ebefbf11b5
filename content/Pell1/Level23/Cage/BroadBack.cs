/*
 * Runs the bear's part of the scene, from the first scratch to his walk out of the cage, and
 * paints the close view of his back. TheBear wires the steps: the scratcher is dropped on his
 * back, then used once more, which frees the door in the room; a click on the door plays WalkOut.
 * Strokes moves the scratcher in both scratching clips. BroadBack paints the pictures that those
 * two steps swap.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    /// <summary>He thinks that it is winter, and that the door is locked.</summary>
    private void TheBear()
    {
        // Pictures come in pairs, one shown and one hidden, and the steps below swap them. What
        // starts hidden here must be shown by a step or a clip, or it stays out of sight.
        var (leans, free) = (cage.Part(CageRoom.BearFromBehind), cage.Part(CageRoom.BearHasRoom).Hidden());
        var (shut, ajar, open) = (cage.Part(CageRoom.Door), cage.Part(CageRoom.DoorAjar).Hidden(), cage.Part(CageRoom.OpenDoor).Hidden());
        var breath = cage.Group("somebody breathes");
        Air(breath, CageSounds.Breath, 0.8f);
        // The door can't be clicked until the second scratch shows this area.
        var door = cage.Area("cage door", CageRoom.CageAt).Hidden();
        var pull = StepsOn(18, cage.Group("door")).Click(door).Sounds(HouseSounds.DoorOpen).Plays(WalksOut, clip => WalkOut(clip, [ajar, cage.Part(CageRoom.DoorHalfOpen).Hidden(), open], free)).SetPiece()
            .Hides(door, breath).Shows(bearWaits, bearIsNear).TellsOf(cliff, Line(29));
        // Hangs on the start of the pull, so the script hears of it before the eight seconds of
        // walking are over.
        pull.Started.Calls(script.BG3BearOutTherefromCage);

        var bear = ZoomShot(20, cage.Area("bear's back", CageRoom.CageAt).Hidden(), BroadBack.Ground).Greets(Line(28))
            .Refuses("Pell_L23_Wrong_6", WoodenHand).Refuses(Line(32), Staff).Refuses(Line(33), LooseHand).Refuses("Pell_L23_Wrong_1", Mushrooms, Dumplings, Herbs, Milk, Flour).Refuses(Line(28));
        // The order matters: the second step is a click on the scratcher, which is hidden until
        // the first step's clip brings it in.
        var scratch = StepsIn(20, bear, inOrder: true);
        var (itches, better, bliss) = (bear.Part(BroadBack.Itches), bear.Part(BroadBack.Better).Hidden(), bear.Part(BroadBack.Bliss).Hidden());
        var (high, low) = (bear.Part(BroadBack.ScratcherHigh).Hidden(), bear.Part(BroadBack.ScratcherLow).Hidden());
        high.AlsoTouchedAt(SKRectI.Create(330, 420, 600, 340));
        // The scratcher is there at 0.15, just when Strokes begins to move it, and the last stroke
        // ends at 1.45, inside the 1.5 of this clip.
        scratch.Drop(Scratcher, BroadBack.Itches).Says(Line(28)).Sounds(CageSounds.Scratch)
            .Plays(1.5f, clip => Strokes(clip.Appear(high, until: 0.15f).Show(better, 0.7f).Hide(itches, 0.7f), high)).Started.Says(Line(30));
        // The same five strokes, now with the low scratcher, leave almost a second for the happy
        // face. Afterwards the room changes with the close view: leaning bear and shut door go,
        // free bear and ajar door come. WalkOut starts from just that state.
        scratch.Click(high).OrWith(Scratcher).Sounds(CageSounds.Scratch)
            .Plays(2.4f, clip => Strokes(clip.Hide(high).Show(low).Show(bliss, 0.6f).Hide(better, 0.6f).At(0.8f, Sound(CageSounds.Hum).Play), low)).Hides(bear, leans, shut).Shows(door, free, ajar).ThenCloses(1).Started.Says(Line(31));
        PullOffTheWinter(bear);
    }

    /// <summary>
    /// Both the length of the clip and the moment when the last walk ends, so the two can't drift
    /// apart.
    /// </summary>
    private const float WalksOut = 8;

    /// <summary>He stoops below the door, finds out how high the world is, and goes where somebody pulls.</summary>
    private void WalkOut(Engine.AnimationClip clip, Thing[] door, Thing sits)
    {
        // Seconds from the start of the clip. They must keep rising and stay below WalksOut, since
        // each ends one picture and begins the next.
        const float stands = 1.5f, sets = 3.1f, looks = 4.3f, leaves = 5.3f;
        var (stoops, stretches, back) = (cage.Part(CageRoom.BearComesOut).Hidden(), cage.Part(CageRoom.BearStretches).Hidden(), cage.Part(CageRoom.BearLooksBack).Hidden());
        Thing[] steps = [.. CageRoom.BearWalks.Select(look => cage.Part(look).Hidden())];
        clip.Frames(door, 0, 0.6f).Hide(sits, 0.8f).Show(stoops, 0.8f).Hide(stoops, stands).Show(stretches, stands).At(stands, Sound(CageSounds.Hum).Play).Hide(stretches, sets)
            .Walk(steps, sets, looks, EachStep).Show(back, looks).Hide(back, leaves).Walk(steps, leaves, WalksOut, EachStep);
        // Both steps and the look back get the same shifts, hidden or not, so he doesn't jump when
        // one replaces another. Between looks and leaves nothing shifts: he stands still.
        foreach (var look in (Thing[])[.. steps, back])
            clip.Shift(look, 110, 0, 0, 0).Shift(look, -170, 0, sets, looks, Engine.Ease.Linear).Shift(look, -1160, 0, leaves, WalksOut, Engine.Ease.Linear);
        // One beat for every EachStep from sets on: 4.9 / 0.3 gives 16, and one more makes 17, the
        // last at 7.9. Beats during the look back, such as 4.6 and 4.9, are left out.
        Footsteps(clip, Enumerable.Range(0, (int)((WalksOut - sets) / EachStep) + 1).Select(step => sets + step * EachStep).Where(time => time < looks || time >= leaves));
    }

    /// <summary>
    /// Shared by the pictures and the sound of his steps, which keeps them together.
    /// </summary>
    private const float EachStep = 0.3f;

    /// <summary>Up and down, as one scratches a very large back.</summary>
    private static Engine.AnimationClip Strokes(Engine.AnimationClip clip, Thing hand)
    {
        // Each stroke lasts 0.26 and starts when the one before ends. The hand gets (-13, -46) and
        // (13, 0) in turn. A clip that uses this needs at least 1.45 seconds.
        for (var i = 0; i < 5; i++)
            clip.Shift(hand, i % 2 * 26 - 13, i % 2 * 46 - 46, 0.15f + i * 0.26f, 0.41f + i * 0.26f, Engine.Ease.InOutSine);
        return clip;
    }
}

/// <summary>A back as broad as a door, pressed against a door.</summary>
internal sealed class BroadBack() : CageView(990, 600, centimetre: 5.6f, above: 4, far: 420)
{
    /// <summary>
    /// Heights grow downwards: the bars rise from here to -140.
    /// </summary>
    private const float Floor = 100;

    /// <summary>
    /// Must stay above the paintings, because static initialisers run from top to bottom and each
    /// of those uses it. The names they ask for are the ones given to Apart in Build.
    /// </summary>
    private static readonly BroadBack View = new();
    public static Painting Ground { get; } = View.Background("broad-back");
    public static Painting Itches { get; } = View.Part("bear-itches");
    public static Painting Better { get; } = View.Part("bear-feels-something");
    public static Painting Bliss { get; } = View.Part("bear-is-happy");
    public static Painting ScratcherHigh { get; } = View.Part("scratcher-too-high");
    public static Painting ScratcherLow { get; } = View.Part("scratcher-there");

    protected override void Build(Set set)
    {
        set.Reach = 26;
        set.Shape(c =>
        {
            for (var i = 0; i < 5; i++)
                c.Block(CageClay.Plank.Lit(i % 3 * 0.05f - 0.05f), new(0, Floor + 8, -90 + i * 36), new(300, 16, 35), 1.4f);
            foreach (var x in new[] { -112f, -84, 84, 112 })                       // the door is as wide as his back
                c.Rod(CageClay.Bar, 4, 4, 0, new(x, Floor, 66), new(x, -140, 66));
            c.Rod(CageClay.Bar.Lit(0.1f), 4.4f, 4.4f, 0, new(-150, Floor - 6, 66), new(150, Floor - 6, 66));
            for (var i = 0; i < 9; i++)
                c.Rod(CageClay.Bar.Lit(-0.2f), 2.6f, 2.6f, 0, new(-130 + i * 32, Floor, -100), new(-130 + i * 32, -140, -100));
        });
        set.Put(Finds.Bucket, -112, Floor, 40, 20, scale: 1.4f);
        // The three moods share place, turn and scale, so that one can replace another without a
        // jump.
        set.Apart("bear-itches", Bear.In(CageClay.Leans), 0, Floor, 0, 180, scale: 1.12f);
        set.Apart("bear-feels-something", Bear.In(Bear.Waiting with { Nod = -6, Tilt = -6, Turn = 94, Face = new(Brows: 0.9f) }), 0, Floor, 0, 180, scale: 1.12f);
        set.Apart("bear-is-happy", Bear.In(Bear.Blissful with { Turn = 120, Nod = -8, Tilt = -10 }), 0, Floor, 0, 180, scale: 1.12f);
        set.Apart("scratcher-too-high", CageFinds.Scratcher, 70, 62, 74, 0, 0, -34, 1.1f);
        set.Apart("scratcher-there", CageFinds.Scratcher, 58, 46, 76, 0, 0, -72, 1.1f);
    }
}
