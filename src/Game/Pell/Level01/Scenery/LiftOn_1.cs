using BrindleCove.Engine;

namespace Pell_Common.Pell_Level_1;

/// <summary>One of the two ways that the lift goes from the kitchen.</summary>
public sealed class LiftOn_1 : Component
{
    private const int Kitchen = 0, Attic = 1, Workshop = 3;

    public InteractionState Inenble = new(), Indisable = new();
    public BaseLevelManager LevelManager = null!;

    /// <summary>This one goes to the attic, the other one to the workshop.</summary>
    public bool isecond;

    /// <summary>Has a clip for each way: 0 out, 1 home.</summary>
    public Animator? Animator;

    /// <summary>The player has gone this way before.</summary>
    public bool OnceOpened => LevelManager.HasCustomString(Marker);

    private string Marker => isecond ? "IsopenedOnse1" : "IsopenedOnse2";

    protected override void Enabled() => Inenble.SetInteractionState();
    protected override void Disabled() => Indisable.SetInteractionState();

    public void ChangeBG()
    {
        Ride("0");
        LevelManager.AddCustomStringToSaveData(Marker);
        LevelManager.ChangeToBG(isecond ? Attic : Workshop, useEffect: false);
    }

    public void ChangeBackBG()
    {
        Ride("1");
        LevelManager.ChangeToBG(Kitchen, useEffect: false);
    }

    private void Ride(string way)
    {
        if (Animator is null)
            return;
        Animator.Play(way);
        LevelManager.Block(this, LevelCover.FullScreen);
        After(Animator.LengthOf(way), () => LevelManager.Free(this, LevelCover.FullScreen));
    }
}
