namespace Orvel_Kestrin;

/// <summary>Shows adverts that pay for watching them. Pages ask by <see cref="RewardedAdRequest"/>.</summary>
public interface IAdverts
{
    void Initialize();

    /// <summary>Shows one; true when the player has watched it to its end.</summary>
    Task<bool> Watch();
}
