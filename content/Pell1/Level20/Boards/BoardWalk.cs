using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_20;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>Five boards across the mud. Dots on a board tell how often it tips. Who falls loses a dry sock.</summary>
public sealed class BoardWalk : MiniGameDesign
{
    private const int Foot = 560, Left = 60, Wide = 90;

    private static readonly SKPoint Start = new(Left, Foot - 90);

    private static readonly (int Middle, float[] Moods)[] Boards =
        [(300, [0.45f, 1.2f]), (500, [0.3f, 0.9f]), (690, [0.45f, 0.7f, 0.55f, 0.7f]), (890, [0.45f, 1.2f]), (1080, [0.45f, 0.7f, 0.55f, 0.7f])];

    public override Painting Heart { get; } = Hearts.Of("dry-sock", new Prop("game-icons:socks"));

    protected override void Arrange()
    {
        var game = Field.Add<MarshWalk>();
        Touchable("mud", new(CloseUp.Width / 2f, CloseUp.Height / 2f), CloseUp.Width, CloseUp.Height).Add<Mud>().Game = game;
        foreach (var (i, (middle, moods)) in Boards.Index())
        {
            var board = Put($"board {i}", Blank.Part($"board-{moods.Length / 2}", 0, 0, Wide, 30), new(middle, Foot)).Object.Add<TippingBoard>();
            (board.From, board.To, board.Moods) = (middle - Left - Wide / 2, middle - Left + Wide / 2, [.. moods]);
            game.Boards.Add(board);
        }
        game.Waves = Boards.Length;
        game.Hero = Put("velmira", Blank.Part("velmira", 0, 0, 70, 150), Start);
        (game.Velmira, game.Start) = (game.Hero.Object, Local(Start));
        game.AudioManager = Audio(HouseSounds.WaterDrop, InterfaceSounds.WoodKnock);
    }
}
