namespace orvanta.game.ui;

/// <summary>The place in a scene for a game's own debug overlay. The template draws nothing.</summary>
public class GameTemplateMenu : Component;
