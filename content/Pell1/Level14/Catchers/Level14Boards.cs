using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level14;

/// <inheritdoc/>
public sealed class Level14Boards() : BoardSheet(
    (new KeysBoard(), CatchersCamp.Ground), (new RecipeBoard(), NoticeBoard.AtNight), (new LarderLock(), LarderFront.Ground),
    (new CamelBoard(), CamelBoard.Ground), (new DogBoard(), LongDog.Ground), (new PawLock(), ToolboxView.Ground), (new SwallowBoard(), WinchView.Ground),
    (new SteamRun(), SteamRun.Ground))
{
    public override string Name => "Pell1/Level14/Boards";

    protected override string TextPrefix => "Pell_L14";
}
