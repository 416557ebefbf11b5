using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_14;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>A paper theatre in three scenes. Velmira runs as long as the player holds on; steam hisses before it comes, stones throw a shadow.</summary>
public sealed class SteamRun : MiniGameDesign
{
    private const int Ground = 640;

    /// <summary>Of each scene: where something comes, and after how many seconds for the first time.</summary>
    private static readonly (string Name, int X, float First)[][] Scenes =
    [
        [("steam", 420, 1.5f), ("steam", 820, 0.5f)],
        [("stone", 360, 0.8f), ("steam", 660, 1.8f), ("stone", 980, 1.2f)],
        [("steam", 340, 0.4f), ("stone", 560, 1.6f), ("steam", 780, 1), ("steam", 1000, 2.2f)],
    ];

    protected override void Arrange()
    {
        var game = Field.Add<Manager>();
        game.Waves = Scenes.Length;
        (game.AudioManager, game.WinSound) = (Audio(InterfaceSounds.Refused, HouseSounds.Footstep2), Use(InterfaceSounds.Hint));
        Touchable("track", new(CloseUp.Width / 2f, CloseUp.Height / 2f), CloseUp.Width, CloseUp.Height).Add<Track>();
        foreach (var (i, dangers) in Scenes.Index())
        {
            var scene = Spot($"scene {i}", new(50, 50));
            game.Scenes.Add(scene);
            foreach (var (name, x, first) in dangers)
            {
                var danger = Put($"{name} at {x}", Blank.Part($"{name}-announced", width: 130, height: 40), new(x, Ground + 100), on: scene).Object.Add<Danger>();
                (danger.First, danger.Harm) = (first, Unlit("harm", Blank.Part(name, width: 110, height: 300), new(65, -120), danger.Object));
            }
        }
        var velmira = Put("Velmira", Blank.Part("velmira-runs", width: 90, height: 170), new(0, Ground));
        (game.Hero, game.Player) = (velmira, velmira.Object);
    }
}
