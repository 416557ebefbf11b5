/*
 * Sets up the gull mini-game: it adds HungryGulls to the field and hands it the marker, the waves,
 * the sounds, the plate, three sandwiches and four gulls. The pictures come from SupperView, and
 * the play itself is left to the game component.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Game.KeepersHut;
using SkiaSharp;

namespace BrindleCove.Content.Fixtures.KeepersHut;

/// <summary>The keeper's supper on the gallery. The light has woken the gulls.</summary>
public sealed class Supper : MiniGameDesign
{
    private static readonly SKPoint Plate = new(630, 640);

    private static readonly SKPoint[] Nests = [new(90, 150), new(1170, 210), new(330, 60), new(940, 50)];

    public override Painting Heart => SupperView.Sandwich;

    protected override void Arrange()
    {
        var game = Field.Add<HungryGulls>();
        (game.Marker, game.Waves) = (KeepersHutLevel.SupperSaved, 3);
        (game.AudioManager, game.WinSound) =
            (Audio(InterfaceSounds.WoodKnock, InterfaceSounds.SmallClick), Use(InterfaceSounds.Hint));
        game.Supper = Spot("supper", Plate);
        game.Hero = Put("plate", SupperView.Plate, Plate);
        // The places are offsets from Plate, so the sandwiches move with it: the left one lands at
        // 630 - 74 = 556 and 640 - 10 = 630.
        foreach (var (name, x, y) in new[] { ("left", -74, -10), ("right", 72, -10), ("front", 0, 12) })
            game.Sandwiches.Add(Put($"{name} sandwich", SupperView.Sandwich, new(Plate.X + x, Plate.Y + y)));
        for (var i = 0; i < Nests.Length; i++)
        {
            var gull = Put($"gull {i}", SupperView.Gull, Nests[i], takesHits: true).Object.Add<Gull>();
            // The same point goes to Put as it stands and to Nest through Local, so that picture
            // and nest agree.
            gull.Nest = Local(Nests[i]);
            game.Gulls.Add(gull);
        }
    }
}
