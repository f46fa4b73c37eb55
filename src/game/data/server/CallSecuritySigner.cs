using System.Security.Cryptography;
using System.Text;
using Orvanta.Core.Server;

namespace orvanta.security;

/// <summary>Signs what goes to the server and checks what comes back from the cloud.</summary>
public interface ISecuritySigner
{
    /// <summary>The digest of the text followed by the server's secret.</summary>
    string Sign(string sourceString);

    bool Check(string sourceString, string sign);

    /// <summary>32 lower-case hexadecimal digits.</summary>
    string Md5(string sourceString);
}

public sealed class CallSecuritySigner(CoreServerSettings serverSettings) : ISecuritySigner
{
    public string Sign(string sourceString) => Md5(sourceString + serverSettings.serverHash);

    public bool Check(string sourceString, string sign) => Sign(sourceString) == sign;

    public string Md5(string sourceString) => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(sourceString)));
}
