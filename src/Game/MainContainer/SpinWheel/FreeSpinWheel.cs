using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>The wheel on the quay: a few free turns a day, each for gold coins.</summary>
public sealed class FreeSpinWheel : Component, IPage
{
    private const int Rate = 8;
    private const float rareProbability = 0.0001f, Used = 0.25f;

    private static readonly int[] _sectorsAngles = [45, 90, 135, 225, 270, 360], _rareAngles = [180, 315];

    private int won;

    public static string Scene => "Shell/FreeSpinWheel";
    public static bool IsWhole => true;

    public PrizeWheel? Wheel;
    public PushButton? SpinWheelButton;

    /// <summary>One for each turn of a day.</summary>
    public List<Image> Tickets = [];

    /// <summary>Shown until there are turns again.</summary>
    public DayCountdown? SpinOverCountdown;

    public Particles? Coins, Confetti;

    private static DataManager Data => DataManager.Instance;

    /// <summary>What a field pays, in gold coins. Fields count from 1.</summary>
    public static int PrizeOf(int field) => Rate * UtilityData.spinWheelTextValue[field - 1];

    /// <summary>Where the wheel will stop. Two fields are rare.</summary>
    /// <param name="luck">0 to 1; nearly nothing is luck indeed.</param>
    public static int GetRandomAngle(float luck, Random random)
    {
        var angles = luck < rareProbability ? _rareAngles : _sectorsAngles;
        return angles[random.Next(angles.Length)];
    }

    /// <summary>Turns the wheel. The prize is paid at once: whoever leaves meanwhile has it already, and nobody tries the same turn twice.</summary>
    public void RotateWheel()
    {
        if (Wheel!.IsTurning || !Data.HasFreeSpin)
            return;
        if (Data.gameData.FreeSpinCount == 1 && !UtilityClass.IsConnectedToInternet())
        {
            PopUpPage.ShowPopup(ConnectionTrouble.Offline);     // only the server's clock brings new turns
            return;
        }
        var angle = GetRandomAngle(Host.Random.NextSingle(), Host.Random);
        won = PrizeOf(PrizeWheel.FieldAt(angle));
        Data.UseFreeSpin(won);
        UtilityClass.FreeSpinWheelSlot(won);
        Wheel.Spin(angle);
        UpdateUI();
    }

    public void UpdateUI()
    {
        var left = Data.gameData.FreeSpinCount;
        for (var i = 0; i < Tickets.Count; i++)
            (Tickets[i].Object.SelfShown, Tickets[i].Opacity) = (i < Math.Max(left, UtilityData.FREE_SPIN_COUNT), i < left ? 1 : Used);
        SpinWheelButton!.IsInteractable = Data.HasFreeSpin && !Wheel!.IsTurning;
        SpinOverCountdown!.Object.SelfShown = !Data.HasFreeSpin;
    }

    protected override void Created()
    {
        SpinWheelButton!.Clicked.Add(RotateWheel);
        SpinOverCountdown!.Ask = Data.OnFreeSpinTimerOver;
        Wheel!.Stopped.Add(ShowPrize);
        Data.OnUIUpdate += UpdateUI;
        UpdateUI();
    }

    protected override void Destroyed()
    {
        if (BaseDataManager.Instance is not DataManager data)
            return;
        data.OnUIUpdate -= UpdateUI;
        data.InvokeUIUpdate();          // the player may have left while it turned
    }

    private void ShowPrize()
    {
        Coins!.Restart();
        if (won >= PrizeOf(2))
            Confetti!.Restart();
        Data.InvokeOnGoldCoinCollect(won);
        UpdateUI();
    }
}
