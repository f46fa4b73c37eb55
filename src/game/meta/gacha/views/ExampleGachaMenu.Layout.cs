using System.Numerics;
using Orvanta.Kinetra.UI;

namespace Orvanta.Core.Gachas;

partial class ExampleGachaMenu
{
    const float IconCellWidth = 200;

    /// <summary>Far enough from any city for none of it to be in the picture.</summary>
    static readonly Vector3 StagePosition = new(0, 0, -1000);

    static readonly Vector3 CameraOffset = new(0, 3, 9);

    /// <summary>A drawer, so that the character stays in sight beside or above it.</summary>
    public UIObject Build() => new MenuRoot(this)
    {
        new Drawer(new TitleBar("UI_PRIZES_TITLE", "gift").As(out closeButton))
        {
            new TileGrid(IconCellWidth).Keep(out iconsGrid),
        }.As(out contents),
    };

    /// <summary>Stands in the world, not on the canvas. While its camera is on, the window shows it instead of the scene.</summary>
    SceneObject BuildPreviewStage()
    {
        (previewCamera, characterPlaceHolder) = (new Camera(), new SceneObject("CharacterPlaceHolder"));
        var stage = new SceneObject("GachaPreview") { new SceneObject("PreviewCamera") { previewCamera }, characterPlaceHolder };
        stage.Transform.Position = StagePosition;
        previewCamera.Object.IsActive = false;
        previewCamera.Transform.Position = StagePosition + CameraOffset;
        previewCamera.LookAt(StagePosition + Vector3.UnitY);
        return stage;
    }
}
