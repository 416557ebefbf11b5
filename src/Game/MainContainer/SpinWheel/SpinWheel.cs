using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>The shop's own wheel: it takes a spin that the player owns, and brings help for levels. Two fields are empty.</summary>
public sealed class SpinWheel : Component, IPage
{
    private int field;

    public static string Scene => "Shell/SpinWheel";
    public static bool IsWhole => true;

    /// <summary>What each field pays; the first is at the top, the others follow clockwise.</summary>
    public static IReadOnlyList<IReadOnlyList<(StorePageID Kind, int Amount)>> Prizes { get; } =
    [
        [(StorePageID.Skip, 2), (StorePageID.Video, 1)], [(StorePageID.Skip, 5)], [(StorePageID.Video, 2)], [],
        [], [(StorePageID.Hint, 4)], [(StorePageID.Hint, 7)], [(StorePageID.Hint, 5)],
    ];

    public PrizeWheel? Wheel;
    public PushButton? SpinWheelButton;
    public Counter? SpinWheelText;

    private static DataManager Data => DataManager.Instance;

    /// <summary>Turns the wheel, and pays at once what it will show.</summary>
    public void RotateWheel()
    {
        if (Wheel!.IsTurning || Data.gameData.SpinCount == 0)
            return;
        var angle = (int)PrizeWheel.FieldDegrees * Host.Random.Next(1, PrizeWheel.Fields + 1);
        field = PrizeWheel.FieldAt(angle);
        Data.UseSpin(Prizes[field - 1]);
        Wheel.Spin(angle);
        UpdateUI();
    }

    public void UpdateUI()
    {
        SpinWheelText!.Value = Data.gameData.SpinCount;
        SpinWheelButton!.IsInteractable = Data.gameData.SpinCount > 0 && !Wheel!.IsTurning;
    }

    protected override void Created()
    {
        SpinWheelButton!.Clicked.Add(RotateWheel);
        Wheel!.Stopped.Add(ShowPrize);
        Page.Of(this).Closed.Add(Data.InvokeUIUpdate);
        UpdateUI();
    }

    private void ShowPrize()
    {
        foreach (var (kind, amount) in Prizes[field - 1])
            Data.ShowPaid(kind, amount);
        UpdateUI();
    }
}
