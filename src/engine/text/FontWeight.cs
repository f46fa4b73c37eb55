namespace Orvanta.Engine;

/// <summary>The cuts of the house typeface; each names its font file.</summary>
public enum FontWeight { Medium, Bold, ExtraBold, Black }
