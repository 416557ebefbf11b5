namespace Orvel_Kestrin;

/// <summary>Shows adverts that pay for watching them. Pages ask by <see cref="RewardedAdRequest"/>.</summary>
public interface IAdverts
{
    void Initialize();

    /// <summary>How long it is until there is another one.</summary>
    TimeSpan UntilNext => TimeSpan.Zero;

    /// <summary>Shows one; true when the player has watched it to its end.</summary>
    Task<bool> Watch();
}
