using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>The dark behind the window of the night bell. The lock of the telephone lies on it.</summary>
internal sealed class PhoneScreen() : CloseUp(SurgeryLight.Dawn)
{
    public static Painting Ground { get; } = new PhoneScreen().Background("phone-screen");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Shape(Whole, new Material(new(58, 60, 98), Grain.Plaster, 1, 0.2f), depth: 0.7f);
        p.Strand("M1010 700C1120 760 1180 600 1130 460C1100 360 1180 300 1290 330", Items.Violet, 30);
        p.Hollow(Whole, 110);
    });
}
