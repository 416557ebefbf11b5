namespace Orvel_Kestrin;

/// <summary>Shows adverts that pay for watching them. Pages ask by <see cref="RewardedAdRequest"/>.</summary>
public interface IAdverts
{
    void Initialize();

    /// <summary>How long it is until there is another one.</summary>
    TimeSpan UntilNext => TimeSpan.Zero;

    /// <summary>Shows one. The task ends when it has gone.</summary>
    /// <param name="watched">Is called once the player has seen enough of it, on the game's thread.</param>
    Task Watch(Action watched);
}
