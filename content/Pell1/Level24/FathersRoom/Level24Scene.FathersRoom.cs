/*
 * Sets up Father's room: its way out, the things that only have something to say, and the man
 * himself. FathersRoom calls one method for each larger place, and each of them adds its own
 * areas, close-ups and steps. The last pull at the window's lamp is handed on to the collar, which
 * ties the end of one to the other. FathersRoomItems pairs the items found here with their
 * pictures.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level24;

// Father's room: a lamp with a cord, and tools hidden in games.
public sealed partial class Level24Scene
{
    private void FathersRoom()
    {
        fathersRoom.Way("back to the laboratory", laboratory, NoonRoom.WayBack.Left, NoonRoom.WayBack.Top, NoonRoom.WayBack.Width, NoonRoom.WayBack.Height);
        fathersRoom.Area("candle", NoonRoom.CandleAt).Says(Line(57)).Refuses("Pell_L24_Wrong_3", Scanner);
        fathersRoom.Area("seven stubs", NoonRoom.StubsAt).Says("Pell_L24_Stubs");
        fathersRoom.Area("evenings", NoonRoom.EveningsAt).Says("Pell_L24_Evenings");
        Air(fathersRoom, AirSounds.Wind, 0.35f);
        // Has to run before AtCollar, which needs the step it returns.
        var lastPull = AtWindow();
        AtDrawer();
        fathersRoom.Area("knitting", NoonRoom.KnittingAt).Says("Pell_L24_Knitting");
        fathersRoom.Area(NoonRoom.Suitcase).Says("Pell_L24_Suitcase");
        fathersRoom.Area("red toolbox", 1372, 738, 88, 54).Says("Pell_L24_Toolbox");
        fathersRoom.Area("books below the bench", 1304, 758, 66, 34).Says("Pell_L24_Books");
        AtSwitchboard();
        AtHeavyDoor();
        Father();
        AtChest();
        AtCollar(lastPull);
    }

    /// <summary>As long as he wears the collar he can't leave this room.</summary>
    private void Father()
    {
        // Two paintings of the same pose in the same spot; only the lids differ, so fading the
        // second in closes his eyes.
        var (waits, blinks) = (fathersRoom.Part(NoonRoom.Father), fathersRoom.Part(NoonRoom.FatherBlinks));
        var life = fathersRoom.Group("Father is alive").Object.Add<Engine.Animator>();
        life.Entry = "lives";
        var clip = life.Clip("lives", 7.3f).Looping().Fade(blinks, 0, 0, 0);
        // Start and end of each fade are equal, so the lids snap. They stay shut for 0.14 seconds:
        // the pair at 4.9 and 5.2 leaves them open for 0.16 between, a quick double blink.
        foreach (var at in new[] { 1.7f, 4.9f, 5.2f })
            clip.Fade(blinks, 1, at, at).Fade(blinks, 0, at + 0.14f, at + 0.14f);
        var father = fathersRoom.Area("Father", NoonRoom.FatherAt).Talks().Says(Line(58), [.. Enumerable.Range(0, 4).Select(i => $"Pell_L24_Father_{i}"), Line(60), Line(59)]).Refuses(Line(59))
            .Refuses("Pell_L24_Father_Scanner", Scanner).Refuses("Pell_L24_Father_Vial", Vial).Refuses("Pell_L24_Father_Plasters", Plasters)
            .Refuses("Pell_L24_Father_Dark", NightLight).Refuses("Pell_L24_NotHisSea", Jug).Refuses("Pell_L24_NoBirds", PaperSwallow);
        // Area and both paintings go together; the area left alone would let an empty spot talk.
        script.afterVelmiraDadReleased.Hides(father, waits, blinks);
    }

    private void FathersRoomItems()
    {
        Item(Board, FathersFinds.Board, turn: -12);
        Item(Scanner, FathersFinds.Scanner, turn: 24);
        Item(Strip, FathersFinds.Strip);
        Item(NightLight, FathersFinds.NightLight, turn: 10);
        Item(PaperSwallow, FathersFinds.PaperSwallow, turn: 16);
    }
}
