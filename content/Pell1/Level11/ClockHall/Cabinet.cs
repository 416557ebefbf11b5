/*
 * Sets up the iron cabinet, whose code is the number of stars in four pictures of the dome. The
 * keypad takes its pictures from ClockHallRoom.Sky, and solving it hides the close-up and shows
 * the open cabinet in the hall.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Game.Interface;
using Pell_Common.Pell_Level_11;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtCabinet()
    {
        var (ajar, empty) = (hall.Part(ClockHallRoom.CabinetOpen).Hidden(), hall.Part(ClockHallRoom.CabinetEmpty).Hidden());
        var wheels = ZoomShot(35, hall.Area("cabinet", 1436, 430, 190, 376), Cabinet.Ground);
        wheels.Opened.Calls(script.SeeStarLock);
        stars = Lock(8, wheels, new StarKeypad(), script.BG4NumsolvingHasCompleted).Tips(8, 8).LacksParts("Pell_L11_NoCode_Stars");        // whoever remembers its number would miss the flight
        stars.Clue(Zoom(34).Opened).KnownAs("BG4NumSolveClueRead");

        // This group holds what can be done at the open cabinet. It is filled while hidden, and
        // appears together with the picture of the open door once the code is solved.
        var open = hall.Group("open cabinet").Hidden();
        AtSnailBed(open, empty);
        script.Bg4numSolved.Hides(wheels).Shows(open, ajar);
    }
}

/// <summary>Iron. Four wheels, and a picture of stars over each.</summary>
internal sealed class Cabinet() : CloseUp(MuseumLight.Hall)
{
    private static readonly Cabinet View = new();
    public static Painting Ground { get; } = View.Background("cabinet");

    /// <summary>
    /// Paints bare iron with a lighter panel and rivets; the wheels and their pictures come from
    /// the plate of the StarKeypad.
    /// </summary>
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            var iron = Material.Iron.Of(new(112, 122, 158));
            p.Shape(Whole, iron);
            p.Panel(Whole.Shrink(36), iron.Lit(0.1f), 24);
            p.Rivets(Whole, 40, 16, iron);
        });
    }
}

/// <summary>The iron cabinet: how many stars each picture of the dome has.</summary>
public sealed class StarKeypad() : Keypad("5938", LevelManager_11.StarKeypadSolved, hint: 119)
{
    /// <summary>
    /// Indices into ClockHallRoom.Sky, from left to right: kite 5, sperm whale 9, crown 3, swallow
    /// 8, which gives the code 5938. Whoever changes these, the order of Sky or a number of stars
    /// has to change the code with them.
    /// </summary>
    internal static readonly int[] Pictures = [2, 5, 0, 4];

    protected override Painting Plate { get; } =
        PlateOf("star-keypad-plate", Mood.Board, Makings.Glaze(new(104, 130, 196)), Pictures.Length, (p, i, x, y) =>
    {
        var (sign, _) = ClockHallRoom.Sky[Pictures[i]];
        p.Plaque(x, y, Makings.Glaze(new(36, 48, 112)), c =>
        {
            var silver = ClayPlates.Matt(new(222, 236, 255));
            // The swallow isn't drawn as a sign by name but cut from its own outline, with the
            // same roll of 38 degrees as on the floor of the hall.
            if (sign != "swallow")
                c.Sign(silver, sign, default, 8.6f, 0.8f);
            else
                using (c.At(0, 0, 0, roll: 38, scale: 0.084f))
                    c.Cut(silver, Engraving.SwallowOutline, 10, 2);
        });
    }, floor: new(228, 190, 108), relief: "moon-orbit", body: KeypadBody.Arch);
}
