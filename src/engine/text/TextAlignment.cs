namespace Orvanta.Engine;

/// <summary>Where the lines of a text stand across its box.</summary>
public enum TextAlignment { Left, Center, Right }

/// <summary>Where a text stands between the top and the bottom of its box.</summary>
public enum VerticalAlignment { Top, Middle, Bottom }

/// <summary>What happens to a text that is larger than its box.</summary>
public enum TextOverflow
{
    /// <summary>The letters get smaller until all of it fits: the rule for texts that are translated.</summary>
    Shrink,

    /// <summary>The text ends with "…" where the box ends.</summary>
    Ellipsis,
}
