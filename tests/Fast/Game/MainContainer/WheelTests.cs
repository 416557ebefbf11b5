using Orvel_Kestrin;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

public sealed class WheelTests
{
    [Theory]
    [InlineData(360, 1, 16)]
    [InlineData(315, 2, 160)]
    [InlineData(270, 3, 40)]
    [InlineData(225, 4, 24)]
    [InlineData(180, 5, 240)]
    [InlineData(135, 6, 64)]
    [InlineData(90, 7, 48)]
    [InlineData(45, 8, 32)]
    public void EachAngleHasItsFieldAndPrize(int angle, int field, int coins) =>
        Assert.Equal((field, coins), (PrizeWheel.FieldAt(angle), FreeSpinWheel.PrizeOf(PrizeWheel.FieldAt(angle))));

    /// <summary>What the shop's wheel brings. An empty field leaves the player his spin.</summary>
    [Theory]
    [InlineData(360, "2 Skip, 1 Video", 0)]
    [InlineData(315, "5 Skip", 0)]
    [InlineData(270, "2 Video", 0)]
    [InlineData(225, "", 1)]
    [InlineData(180, "", 1)]
    [InlineData(135, "4 Hint", 0)]
    [InlineData(90, "7 Hint", 0)]
    [InlineData(45, "5 Hint", 0)]
    public void TheShopsWheelBringsHelp(int angle, string help, int spinsLeft)
    {
        using var game = new ShellGame();
        game.Data.gameData.SpinCount = 1;
        var prizes = SpinWheel.Prizes[PrizeWheel.FieldAt(angle) - 1];
        var before = prizes.Select(prize => game.Data.Owned(prize.Kind)).ToArray();

        game.Data.UseSpin(prizes);
        Assert.Equal(help, string.Join(", ", prizes.Select((prize, i) => $"{game.Data.Owned(prize.Kind) - before[i]} {prize.Kind}")));
        Assert.Equal(spinsLeft, game.Data.gameData.SpinCount);
    }

    [Theory]
    [InlineData(0.00005f, "180 315")]
    [InlineData(0.0001f, "45 90 135 225 270 360")]
    [InlineData(1, "45 90 135 225 270 360")]
    public void OnlyLuckLeadsToTheRareFields(float luck, string angles)
    {
        var dice = new Random(3);
        Assert.Equal(angles, string.Join(' ', Enumerable.Range(0, 200).Select(_ => FreeSpinWheel.GetRandomAngle(luck, dice)).Distinct().Order()));
    }
}
