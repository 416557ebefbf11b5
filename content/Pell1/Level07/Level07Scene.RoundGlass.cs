using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Level07.Boards;
using BrindleCove.Content.Pell1.Level07.Rooms;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

// A night in April. Father comes nearer, looks up, and taps four times on the glass. Then he waits.
public sealed partial class Level07Scene
{
    private static readonly SKRectI GlassPlace = SKRectI.Create(1390, 498, 334, 340);

    private Thing pieces = null!, wayOut = null!;

    private void RoundGlass()
    {
        records.Area("dark glass", GlassPlace).Says(Line(23));
        var (lit, open) = (records.Part(Level07Paintings.GlassLit).Hidden(), records.Part(Level07Paintings.GlassOpen).Hidden());
        wayOut = LeadsOn(records.Area("way out", GlassPlace), 0).Hidden();
        wayOut.Clicked.Calls(script.BG4CutSceneON);
        var glass = ZoomShot(27, records.Area("round glass", GlassPlace).Hidden(), Level07Paintings.NightFilm);
        var capsule = records.Part(Level07Paintings.FlyingCapsule).Hidden();
        Sequence(26, records.Group("the film arrives")).Automatic().Sounds(ClinicSounds.Puff).Plays(4, clip => Flies(clip, capsule.Object).At(2.7f, Sound(ClinicSounds.Thump).Play).Appear(lit, 2.8f, 3.6f)).Shows(lit, glass).Completed.Calls(Hub.ShowAlphaText, "Pell_L7_GlassLit");
        TheFilm(glass, lit, open);
    }

    /// <summary>From the hatch through the tube, and with a thump against the glass.</summary>
    private static AnimationClip Flies(AnimationClip clip, SceneObject capsule)
    {
        var way = RecordsRoom.Flight;
        var (place, time, angle) = (capsule.Box!.Offset, 0.3f, 90f);
        clip.Show(capsule).Fade(capsule, 0, until: 0).Turn(capsule, angle, until: 0).Fade(capsule, 1, 0.2f, 0.3f);
        foreach (var (from, to) in way.Zip(way.Skip(1)))
        {
            var (across, up) = (to.X - from.X, from.Y - to.Y);
            var (turned, arrives) = (MathF.Atan2(up, across) * 180 / MathF.PI, time + MathF.Sqrt(across * across + up * up) / 420);
            clip.Turn(capsule, turned, time, time + 0.08f).Move(capsule, place + new Vector2(to.X - way[0].X, way[0].Y - to.Y), time, arrives, Ease.Linear);
            time = arrives;
        }
        return clip.Fade(capsule, 0, time, time + 0.1f);
    }

    private void TheFilm(ZoomShot glass, Thing lit, Thing open)
    {
        var film = Sequence(27, glass, inOrder: true);
        var (far, nearer, looksDown, looksUp) = (glass.Part(Level07Paintings.FatherFar), glass.Part(Level07Paintings.FatherNearer).Hidden(), glass.Part(Level07Paintings.FatherLooksDown).Hidden(), glass.Part(Level07Paintings.FatherLooksUp).Hidden());
        var waits = HeTaps(glass);
        var (greets, yours) = (glass.Part(Level07Paintings.FatherGreets).Hidden(), glass.Part(Level07Paintings.RingOfYours));
        yours.Object.Require<Image>().Opacity = 0;
        script.YourRing = yours.Object;
        var grain = glass.Part(Level07Paintings.FilmGrain);
        Flickers(grain);
        var mixed = glass.Part(Level07Paintings.FilmMixed);
        var day = glass.Part(Level07Paintings.GlassOpens).Hidden();
        var stamp = glass.Part(Level07Paintings.FilmStamp);
        glass.Part(Level07Paintings.FilmFrame);
        var whole = SKRectI.Create(264, 64, 732, 732);
        var touches = Enumerable.Range(0, 4).Select(tap => Anywhere(glass, $"glass, tap {tap + 1}", whole).Hidden()).ToArray();
        pieces = glass.Area("pieces of a picture", whole);
        var still = Puzzle(3, pieces, Level07Paintings.NightFilm, new FilmBoard()).Tips("Pell_L7_Hint_Picture", "Pell_L7_Hint_Picture_2");
        still.Says(still.Manager.OnPuzzleOpened, "Pell_L7_Hint_Picture").Manager.OnPuzzleCompleted.Calls(script.OnPuzzle2CompletedBG4);

        // The night camera takes a picture with each of his steps.
        film.Automatic().Hides(mixed, pieces, far).Shows(looksUp, waits, touches[0]).Plays(6.4f, clip =>
        {
            clip.Vanish(mixed, 0.2f, 1);
            foreach (var (one, next, at) in new[] { (far, nearer, 1.9f), (nearer, looksDown, 2.9f), (looksDown, looksUp, 4.3f) })
                clip.Appear(next, at, at + 0.05f).Vanish(one, at + 0.05f, at + 0.1f);
            foreach (var step in new[] { 1.1f, 1.85f, 2.85f })
                clip.At(step, Sound(HouseSounds.Footstep1).Play);
            clip.At(4.7f, script.CCTVFootageText);
        });
        for (var tap = 0; tap < 4; tap++)
        {
            var answer = film.Click(touches[tap]).Sounds(FourNotes.OnGlass[tap]).Hides(waits, touches[tap]);
            answer.Started.Calls(script.RingWhereSheTaps);
            if (tap < 3)
                answer.Shows(touches[tap + 1]).Plays(0.34f, clip => Ring(clip, yours, 0));
            else
                answer.Hides(glass, lit).Shows(day, wayOut, open).ThenCloses(1.4f).Plays(5, clip => Ring(clip, yours, 0).Appear(greets, 0.9f, 1.3f).Vanish(greets, 2.6f, 2.9f).Vanish(looksUp, 2.6f, 3.1f)
                    .Vanish(grain, 2.6f, 3).Vanish(stamp, 2.6f, 3).At(3.2f, Sound(HouseSounds.LockOpens).Play).Appear(day, 3.4f, 4.4f)).Completed.Calls(Hub.ShowAlphaText, "Pell_L7_ADoor");
        }
    }

    /// <summary>The glass answers wherever it is touched, and only there a light shows it: one for all of it would veil his face.</summary>
    private static Thing Anywhere(ZoomShot glass, string name, SKRectI whole)
    {
        var (width, height) = (whole.Width / 3, whole.Height / 3);
        var cells = Enumerable.Range(0, 9).Select(i => SKRectI.Create(whole.Left + i % 3 * width, whole.Top + i / 3 * height, width, height)).ToArray();
        return glass.Area(name, cells[4]).AlsoTouchedAt([.. cells.Where((_, i) => i != 4)]);
    }

    /// <summary>Four taps, a ring of light for each, and then he waits. Again and again.</summary>
    private Place HeTaps(ZoomShot glass)
    {
        var waits = glass.Group("he taps and waits");
        waits.Object.Hide();
        var (hand, ring) = (waits.Part(Level07Paintings.FatherTaps), waits.Part(Level07Paintings.RingOfHis));
        var place = hand.Object.Box!.Offset;
        var taps = Always(waits, 6).Fade(hand.Object, 0, until: 0).Fade(hand.Object, 1, 0.1f, 0.5f).Fade(ring.Object, 0, until: 0);
        for (var tap = 0; tap < 4; tap++)
        {
            var at = 0.8f + tap * 0.5f;
            taps.Move(hand.Object, place + new Vector2(16, -14), at - 0.2f, at - 0.1f).Move(hand.Object, place, at - 0.08f, at, Ease.InQuad).At(at, Sound(FourNotes.OnGlass[tap]).Play);
            Ring(taps, ring, at);
        }
        taps.Fade(hand.Object, 0, 3, 3.5f);
        var wonders = waits.Group("she wonders");
        var thinks = wonders.Object.Add<Animator>();
        thinks.Entry = "thinks";
        thinks.Clip("thinks", 11).At(10.6f, script.WonderWhatHeWants);
        return waits;
    }

    private static AnimationClip Ring(AnimationClip clip, Thing ring, float at) => clip.Scale(ring.Object, 0.3f, at, at).Fade(ring.Object, 1, at, at + 0.04f).Scale(ring.Object, 1.25f, at, at + 0.32f).Fade(ring.Object, 0, at + 0.12f, at + 0.33f);
}
