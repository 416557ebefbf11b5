/*
 * Builds the tower scene from the painted parts of TowerRoom: its sounds, falling water, birds,
 * and the closer views of the ledge and the foot. Tower makes the groups and hidden parts first
 * and keeps them in fields, then calls the At methods and hands them the two closer views they
 * work in. BirdFarUp and Singers return the groups they fill, while WaterFalls and Sways leave
 * looping clips behind. The fields are null until Tower has run.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level17;

// The tower: he can't be caught. But he comes to see who lies there and whistles.
public sealed partial class Level17Scene
{
    private Thing birdFarUp = null!, onTheNet = null!, ropeAfar = null!, netAfar = null!, ladderAfar = null!, emptyLedge = null!, singers = null!, threeNotes = null!, fourNotes = null!;

    private void TowerBar()
    {
        Item(Ladder, TowerFinds.Ladder, turn: 40);
        Item(Rope, TowerFinds.Liana);
        Item(Feather, TowerFinds.Feather, turn: 30);
        Item(Kernels, TowerFinds.Kernels);
        Item(Ring, TowerFinds.Ring.Seen(24, 54));
    }

    private void Tower()
    {
        Air(tower, TowerSounds.Waterfall);
        (threeNotes, fourNotes) = (tower.Group("three notes"), tower.Group("four notes").Hidden());
        // The two pieces of music hang under the groups of three and four notes. The second group
        // is hidden from the start, so three notes come first.
        Music(RuinMusic.ThreeNotes, fadeSeconds: 2).SetParent(threeNotes, keepPlace: false);
        Music(RuinMusic.FourNotes, fadeSeconds: 3).SetParent(fourNotes, keepPlace: false);
        WaterFalls();
        tower.Way("back to the store", store, 240, 400, 170, 420);
        birdFarUp = BirdFarUp();
        singers = Singers();

        var free = tower.Group("nobody on the ledge");
        emptyLedge = free;
        // The area that opens this view belongs to the group for the empty ledge and starts hidden
        // itself, so both must be showing before the player can click it.
        var ledge = ZoomShot(36, free.Area("ledge", 900, 330, 410, 380).Hidden(), FootOfTheWall.Ground);
        (ropeAfar, netAfar) = (tower.Part(TowerRoom.Rope).Hidden(), tower.Part(TowerRoom.Hammock).Hidden());
        onTheNet = tower.Part(TowerRoom.BirdOnTheNet).Hidden();
        ladderAfar = tower.Part(TowerRoom.LeaningLadder).Hidden();
        var foot = ZoomShot(34, tower.Area("bird", 1010, 330, 290, 260).Hidden(), HisFoot.Ground);
        AtHensLadder();
        AtLianas(ledge);
        AtBirdBath();
        AtNutStone();
        AtBalcony(ledge, foot);
        AtHisFoot(foot);
        AtGentleman();
    }

    /// <summary>Whoever touches him sees only two eyes and a wing for a while.</summary>
    private Place BirdFarUp()
    {
        var branch = tower.Group("bird far up");
        var (bird, hidden) = (branch.Part(TowerRoom.BirdFarUp).Talks().Says(Line(48)).Refuses("Pell_L17_Wrong_1", Net).Refuses("Pell_L17_RatherServed", Kernels), Unseen(branch.Part(TowerRoom.BirdHides)));
        Sways(bird);
        var shy = branch.Object.Add<Animator>();
        // A fade whose start and end are equal is a cut. At 0 the bird gives way to the eyes and
        // wing, at 2.5 seconds they change back, and the clip ends at 2.6.
        shy.Clip("hides", 2.6f).Fade(bird, 0, 0, 0).Fade(hidden, 1, 0, 0).Fade(hidden, 0, 2.5f, 2.5f).Fade(bird, 1, 2.5f, 2.5f);
        bird.Sounds(TowerSounds.Chirp).Clicked.Calls(shy.Play, "hides");
        return branch;
    }

    /// <summary>Three pictures of the same threads, one after the other.</summary>
    private void WaterFalls()
    {
        const float each = 0.16f;
        var water = tower.Group("waterfall");
        var threads = TowerRoom.Water.Select(picture => water.Part(picture)).ToArray();
        // With three pictures the loop lasts 0.48 seconds. At 0.16, for example, picture 1 jumps
        // to full strength while 0 and 2 drop to a quarter.
        var falls = Always(water, each * threads.Length);
        foreach (var (i, thread) in threads.Index())
            for (var now = 0; now < threads.Length; now++)
                falls.Fade(thread, i == now ? 1 : 0.25f, now * each, now * each);
        tower.Area("waterfall to stand under", 1560, 200, 110, 640).Says(Line(47));
    }

    /// <summary>They have been there all the time. Nobody had asked them.</summary>
    private Place Singers()
    {
        var all = tower.Group("singers").Hidden();
        Air(all, TowerSounds.Birdsong);
        foreach (var (i, picture) in TowerRoom.Singers.Index())
        {
            var bird = all.Part(picture).Sounds(TowerSounds.Chirp).Refuses("Pell_L17_TheySing");
            bird.Object.Box!.MovePivot(new(0.5f, 0));
            // Loops of 1.7, 2.01, 2.32 or 2.63 seconds keep neighbours out of step. The hop is
            // over at 0.9 seconds, and the bird sits still for the rest.
            var hops = Always(bird, 1.7f + i % 4 * 0.31f);
            hops.Scale(bird, 1, 0, 0).Scale(bird, new System.Numerics.Vector2(1.06f, 0.9f), 0.3f, 0.5f).Scale(bird, new System.Numerics.Vector2(0.96f, 1.1f), 0.5f, 0.7f).Scale(bird, 1, 0.7f, 0.9f);
        }
        return all;
    }

    /// <summary>His branch bends under him.</summary>
    private static void Sways(Thing thing)
    {
        thing.Object.Box!.MovePivot(new(0.5f, 0.6f));
        // The last angle equals the first, -2.5 degrees, so the loop starts again without a jerk.
        Always(thing, 4.4f).Turn(thing, -2.5f, 0, 0).Turn(thing, 2.5f, 0, 2.2f, Ease.InOutSine).Turn(thing, -2.5f, 2.2f, 4.4f, Ease.InOutSine);
    }
}
