using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level20;

// The ticket hall: a punched ticket fits a poster, and two stops of the line have lost their plates.
public sealed partial class Level20Scene
{
    private void TicketHall()
    {
        Air(hall, HallSounds.Reeds);
        Leans(hall.Part(TicketHallRoom.ReedShadows, 210, 790));
        SomebodyWalksOver();
        Dust(hall, 560, 420, 800, 520);
        hall.Area("reeds in a tub", 206, 470, 164, 470).Says("Pell_L20_Reeds").Sounds(HouseSounds.Cloth);
        hall.Way("back to the pump house", pumpHouse, TicketHallRoom.WayBackAt.Left, TicketHallRoom.WayBackAt.Top, TicketHallRoom.WayBackAt.Width, TicketHallRoom.WayBackAt.Height);
        hall.Area("clock", TicketHallRoom.ClockAt).Says(Line(65), "Pell_L20_KeepsItsWord");
        SomebodyWaits();
        AtPoster();
        AtCoat();
        AtTicketOffice();
        AtScales();
        AtBroomCloset();
        AtLostProperty();
        AtLineMap();
    }

    /// <summary>Wind, as far as the floor knows of it.</summary>
    private static void Leans(Thing shadows)
    {
        var wind = shadows.Object.Add<Animator>();
        wind.Entry = "leans";
        wind.Clip("leans", 9).Looping().Shift(shadows, 0, 0, 0, 0).Shift(shadows, 26, -3, 0, 2.6f, Ease.InOutSine).Shift(shadows, -9, 2, 2.6f, 4.6f, Ease.InOutSine).Shift(shadows, 15, 0, 4.6f, 6.4f, Ease.InOutSine).Shift(shadows, 0, 0, 6.4f, 9, Ease.InOutSine);
    }

    /// <summary>Whoever swims in the marsh sometimes takes the short way. In the middle she stops, and wonders who is below her.</summary>
    private void SomebodyWalksOver()
    {
        var duck = hall.Group("duck on the ceiling");
        Thing[] steps = [.. TicketHallRoom.Duck.Select(step => duck.Part(step, 0, 0))];
        var life = duck.Object.Add<Animator>();
        life.Entry = "walks";
        var clip = life.Clip("walks", 34).Looping();
        (float Time, float X, float Y)[] way = [(0, -320, 210), (2, -320, 210), (5, 240, 96), (6.4f, 470, 50), (8.4f, 470, 50), (11, 860, 4), (14, 1330, 46), (17.4f, 1930, 210)];
        foreach (var step in steps)
        {
            clip.Shift(step, way[0].X, -way[0].Y, 0, 0);
            for (var i = 1; i < way.Length; i++)
                clip.Shift(step, way[i].X, -way[i].Y, way[i - 1].Time, way[i].Time, Ease.Linear);
        }
        const float stride = 0.3f;
        for (var (i, time) = (0, 0f); time < way[^1].Time; i++, time += stride)
        {
            var foot = time is > 6.4f and < 8.4f ? 0 : i % 2;
            clip.Seen(steps[foot], true, time).Seen(steps[1 - foot], false, time);
        }
    }

    /// <summary>A frog with a suitcase. He croaks when nobody has asked, and when somebody has.</summary>
    private void SomebodyWaits()
    {
        var (croaks, waits) = (hall.Part(TicketHallRoom.FrogCroaks), hall.Part(TicketHallRoom.Frog));
        var frog = hall.Area("frog", TicketHallRoom.Frog.Area).Says("Pell_L20_Frog", "Pell_L20_Frog_1").Sounds(HallSounds.Croak);
        var life = frog.Object.Add<Animator>();
        life.Entry = "lives";
        var clip = life.Clip("lives", 11).Looping().Fade(croaks, 0, 0, 0).Fade(waits, 1, 0, 0);
        foreach (var (from, until) in new[] { (4.2f, 4.6f), (4.8f, 5.3f), (9.4f, 9.7f) })
            clip.Fade(croaks, 1, from, from).Fade(waits, 0, from, from).Fade(croaks, 0, until, until).Fade(waits, 1, until, until);
    }
}
