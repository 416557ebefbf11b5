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
