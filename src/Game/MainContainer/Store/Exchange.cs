namespace Orvel_Kestrin;

/// <summary>What the town changes into what. Each kind goes by the tab of the store that sells it.</summary>
public sealed record Exchange(StorePageID From, int Price, StorePageID To, int Amount);
