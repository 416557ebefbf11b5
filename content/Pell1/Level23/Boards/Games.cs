using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>Guests wait below lanterns in the colour of their drink. Three bottles, one glass.</summary>
public sealed class DrinksGame : MiniGameDesign
{
    private const int Red = 1, Blue = 2, Yellow = 4, Seats = 3;

    protected override void Arrange()
    {
        var game = Field.Add<Pell_Common.Pell_Level_23.MiniGame_02.Manager>();
        game.Orders = [[Red | Blue], [Blue | Yellow], [Red | Blue, Blue | Yellow], [Red | Blue | Yellow, Red | Blue], [Blue | Yellow, Red | Blue | Yellow], [Red | Blue, Blue | Yellow, Red | Blue | Yellow]];
        (game.Marker, game.Waves) = ("BG5MinigameHasCompleted", game.Orders.Count);
        (game.AudioManager, game.WinSound) = (Audio(InterfaceSounds.Refused, HouseSounds.GlassClink), Use(InterfaceSounds.Hint));
        for (var mix = 0; mix <= (Red | Blue | Yellow); mix++)
            game.Mixes.Add(Unlit($"mix {mix}", Blank.Part($"glass-{mix}", width: 90, height: 130), new(630, 600)));
        foreach (var (i, (name, colour)) in new[] { ("raspberry", Red), ("blueberry", Blue), ("elderflower", Yellow) }.Index())
            Button(Blank.Part(name, width: 90, height: 170), new(300 + i * 110, 600)).Clicked.Calls(game.Pour, colour);
        for (var seat = 0; seat < Seats; seat++)
        {
            var guest = Put($"guest {seat}", Blank.Part($"guest-{seat}", width: 220, height: 260), new(300 + seat * 330, 300), takesHits: true).Object.Add<Pell_Common.Pell_Level_23.MiniGame_02.Character>();
            for (var mix = 0; mix <= (Red | Blue | Yellow); mix++)
                guest.Lanterns.Add(Unlit($"lantern {mix}", Blank.Part($"lantern-{mix}", width: 90, height: 70), new(110, 40), on: guest.Object));
            game.Guests.Add(guest);
        }
    }
}
